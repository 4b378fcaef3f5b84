/*
 * Loads a character of animated pictures from its record and makes it ready to be shown.
 * LoadCharacterResource leads the way: it fetches and decodes the pictures of the poses, applies
 * the record, loads the icons and at last shows the idle pose. Every pose has a GifPlayer on a
 * child object, which PlayerOf finds by name or makes. The order matters, as SetTrigger does
 * nothing until DownloadAllGif has set isLoaded.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>Fetches the pictures and takes over what the record says.</summary>
public sealed partial class CharacterGif
{
    private const float FullColour = 255;

    /// <summary>No singer needs more.</summary>
    private const int MostPoses = 100;

    /// <summary>Seconds that pictures which do not come may hold a song, all together.</summary>
    private const double MostPatience = 20;

    /// <summary>In pixels. All poses share it: a small file can ask for a lot, and a record can name many.</summary>
    internal long roomForPictures = AnimatedPicture.MostPixels;

    public override IEnumerator LoadCharacterResource()
    {
        yield return base.LoadCharacterResource();
        if (isLoaded || characterData is not { } record)
            yield break;
        yield return DownloadAllGif();
        Apply(record);
        yield return LoadIcons(record);
        // Records without a face show their owner as he waits.
        icon ??= PlayerOf(Poses.Idle).FirstFrame;
        PrepareCharacterIcon();
        LoadSpriteRenderer();
        SetTrigger(Poses.Idle);
    }

    /// <summary>To be called when the record was changed.</summary>
    public void RefreshGif()
    {
        isLoaded = false;
        StopRoutines();
        ClearOldGif();
        StartRoutine(LoadCharacterResource());
    }

    /// <summary>
    /// Empties the players but keeps their objects, which PlayerOf finds again. With shown and
    /// curAnim reset, SetTrigger cannot take the idle pose for one already on show.
    /// </summary>
    public void ClearOldGif()
    {
        foreach (var one in Renderers())
        {
            one.GameObject.Get<GifPlayer>()?.Play(null);
            one.GameObject.SetActive(false);
        }
        (shown, curAnim) = (null, "");
    }

    /// <summary>A pose without a picture, or with one that cannot be read, shows nothing.</summary>
    public IEnumerator DownloadAllGif()
    {
        spriteRenderer?.GameObject.SetActive(false);
        var record = characterData!;
        var known = new Dictionary<string, AnimatedPicture>();
        // Goes down by the pixels of each picture decoded here; one from CastPictures costs
        // nothing.
        long room = roomForPictures;
        double lost = 0;
        foreach (var pose in record.PosesWithHolds.Take(MostPoses))
        {
            if (pose.url.Length == 0)
                continue;
            // Poses with the same address share one picture. Only fetches that bring none add to
            // the lost time: after failures of 12 and 9 seconds no further address is asked for,
            // yet poses whose picture is already known still get it.
            if (!known.ContainsKey(pose.url) && lost < MostPatience)
            {
                double before = Clock.RealTime;
                yield return CastPictures.Has(pose.url)
                    ? CastPictures.Fetch(pose.url, picture => known[pose.url] = picture)
                    : BuiltPictures.Fetch(pose.url, data => Decode(pose, data, room, Take));
                if (!known.ContainsKey(pose.url))
                    lost += Clock.RealTime - before;
            }
            var player = PlayerOf(pose.name);
            player.Play(known.GetValueOrDefault(pose.url));
            player.speed = pose.speed * record.speed;
            player.Transform.LocalScale = new(pose.scale);
            // The place is kept in the player too, since Dance lets the picture land there.
            player.Transform.LocalPosition = player.place = new(pose.xOffset, pose.yOffset);

            void Take(AnimatedPicture picture)
            {
                known[pose.url] = picture;
                room -= picture.Pixels;
            }
        }
        isLoaded = true;
    }

    /// <summary>Made when it is first needed, out of sight.</summary>
    private GifPlayer PlayerOf(string pose)
    {
        var name = $"{characterData!.id}_{pose}";
        if (GameObject.Find(name)?.Get<GifPlayer>() is { } known)
            return known;
        // Any child renderer serves as the pattern, even that of another pose, so the copy may
        // bring a GifPlayer along; GetOrAdd covers both cases.
        var renderer = (Renderers().FirstOrDefault() ?? spriteRenderer!).GameObject.Copy(
            GameObject
        );
        renderer.Name = name;
        renderer.SetActive(false);
        return renderer.GetOrAdd<GifPlayer>();
    }

    private IEnumerator Decode(
        GifAnimation pose,
        byte[] data,
        long room,
        Action<AnimatedPicture> onReady
    )
    {
        pose.bytes = data;
        var reading = World.Resources.Read(() => AnimatedPicture.Read(data, room));
        while (!reading.IsCompleted)
            yield return Wait.EndOfFrame;
        if (reading is { IsCompletedSuccessfully: true, Result: { } picture })
            onReady(picture);
        else
        {
            // Reached on a null result as well as on an error. The stored copy is dropped, so that
            // a later load does not meet the same bad data.
            BuiltPictures.Forget(pose.url);
            DebugLog.LogError(
                $"Error when decode gif {pose.name} error {reading.Exception?.GetBaseException().Message} url {pose.url}"
            );
        }
    }

    /// <summary>
    /// Lists of the wrong length, and durations or beats not above zero, leave what the character
    /// already had.
    /// </summary>
    private void Apply(CharacterGifData record)
    {
        // Records that say nothing about it would make nobody see the character.
        characterSelectionScale = record.scale > 0 ? record.scale : 1;
        isBoyfriendTemplate = record.is_boyfriend;
        if (record.footPosition.Length == 2 && footTranform != null)
            footTranform.LocalPosition = record.FootPosition;
        // Both numbers must differ from zero: [0, 120] leaves the focus alone.
        if (record.camera_position is [not 0, not 0] look)
        {
            focusCameraTranform ??= GameObject.Find("focus")?.Transform;
            focusCameraTranform?.LocalPosition = new(look[0], look[1]);
        }
        if (ColourOf(record.healthbar_colors) is { } health)
            (isCustomHealthBarColor, healthBarColor) = (true, health);
        if (ColourOf(record.miss_colors) is { } miss)
            ChangeColorWhenMiss(miss);
        singDuration = record.sing_duration > 0 ? record.sing_duration : singDuration;
        // SetBpm divides by this, so a zero must not get in.
        danceEveryNumBeats =
            record.danceEveryNumBeats > 0 ? record.danceEveryNumBeats : danceEveryNumBeats;
    }

    private IEnumerator LoadIcons(CharacterGifData record)
    {
        if (record.health_icon_url.Length > 0)
            yield return BuiltPictures.FetchFaces(record.health_icon_url, TakeIcons);
        // Comes second, so that a losing face with a picture of its own replaces the one TakeIcons
        // took from the list.
        if (record.health_icon_die_url.Length > 0)
            yield return BuiltPictures.FetchStill(
                record.health_icon_die_url,
                picture => iconDie = new Sprite(picture)
            );
    }

    /// <summary>
    /// Needs at least one face. With two, the second is the losing one and iconFull falls back to
    /// the first; with one, iconDie stays as it was.
    /// </summary>
    private void TakeIcons(List<Sprite> faces)
    {
        icon = faces[0];
        iconDie = faces.ElementAtOrDefault(1) ?? iconDie;
        iconFull = faces.ElementAtOrDefault(2) ?? icon;
        (iconAnimated, iconDieAnimated, iconFullAnimated) = ([], [], []);
    }

    /// <summary>
    /// Gives null unless there are exactly three parts. Each keeps its lowest eight bits before it
    /// is scaled to between 0 and 1: 300 becomes 44 and then about 0.17.
    /// </summary>
    private static SKColorF? ColourOf(int[] parts) =>
        parts is [var red, var green, var blue]
            ? new SKColorF(
                (red & 255) / FullColour,
                (green & 255) / FullColour,
                (blue & 255) / FullColour
            )
            : null;
}
