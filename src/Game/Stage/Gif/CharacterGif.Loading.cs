using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content.Pictures;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>Fetches the pictures and takes over what the record says.</summary>
public sealed partial class CharacterGif
{
    private const float FullColour = 255;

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
        foreach (var pose in record.PosesWithHolds)
        {
            if (pose.url.Length == 0)
                continue;
            if (!known.ContainsKey(pose.url))
                yield return Fetch(
                    pose.url,
                    data => Decode(pose, data, picture => known[pose.url] = picture)
                );
            var player = PlayerOf(pose.name);
            player.Play(known.GetValueOrDefault(pose.url));
            player.speed = pose.speed * record.speed;
            player.Transform.LocalScale = new(pose.scale);
            player.Transform.LocalPosition = new(pose.xOffset, pose.yOffset);
        }
        isLoaded = true;
    }

    /// <summary>Made when it is first needed, out of sight.</summary>
    private GifPlayer PlayerOf(string pose)
    {
        var name = $"{characterData!.id}_{pose}";
        if (GameObject.Find(name)?.Get<GifPlayer>() is { } known)
            return known;
        var renderer = (Renderers().FirstOrDefault() ?? spriteRenderer!).GameObject.Copy(
            GameObject
        );
        renderer.Name = name;
        renderer.SetActive(false);
        return renderer.GetOrAdd<GifPlayer>();
    }

    private static IEnumerator Fetch(string url, Func<byte[], IEnumerator> use)
    {
        var client = ApplicationClient.Instance;
        var download = client.AssetClient.Download(
            url,
            client.FileDownloaderClient.GetLocalPath(url),
            GameConfig.NUM_HOUR_EXPIRE_DOWNLOAD_DATA,
            isLoadData: true,
            backupUrl: "",
            isClearExpire: true
        );
        object? last = null;
        foreach (var step in download.Steps())
        {
            last = step;
            yield return step;
        }
        if (last is HttpTextResult { Data.Length: > 0 } file)
            yield return use(file.Data);
    }

    private IEnumerator Decode(GifAnimation pose, byte[] data, Action<AnimatedPicture> onReady)
    {
        pose.bytes = data;
        var reading = World.Resources.Read(() => AnimatedPicture.Read(data));
        while (!reading.IsCompleted)
            yield return Wait.EndOfFrame;
        if (reading is { IsCompletedSuccessfully: true, Result: { } picture })
            onReady(picture);
        else
            DebugLog.LogError(
                $"Error when decode gif {pose.name} error {reading.Exception?.GetBaseException().Message} url {pose.url}"
            );
    }

    private void Apply(CharacterGifData record)
    {
        // Records that say nothing about it would make nobody see the character.
        characterSelectionScale = record.scale > 0 ? record.scale : 1;
        isBoyfriendTemplate = record.is_boyfriend;
        if (record.footPosition.Length == 2 && footTranform != null)
            footTranform.LocalPosition = record.FootPosition;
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
        danceEveryNumBeats =
            record.danceEveryNumBeats > 0 ? record.danceEveryNumBeats : danceEveryNumBeats;
    }

    private IEnumerator LoadIcons(CharacterGifData record)
    {
        if (record.health_icon_url.Length > 0)
            yield return Fetch(record.health_icon_url, data => ReadPicture(data, TakeIcons));
        if (record.health_icon_die_url.Length > 0)
            yield return Fetch(
                record.health_icon_die_url,
                data => ReadPicture(data, picture => iconDie = new Sprite(picture))
            );
    }

    private static IEnumerator ReadPicture(byte[] data, Action<Picture> use)
    {
        var reading = PictureFiles.Read(data);
        while (!reading.IsCompleted)
            yield return null;
        if (reading is { IsCompletedSuccessfully: true, Result: { } picture })
            use(picture);
    }

    /// <summary>One picture may hold up to three faces side by side: the usual one, a losing and a winning one.</summary>
    private void TakeIcons(Picture picture)
    {
        int faces = Math.Clamp(picture.Width / picture.Height, 1, 3);
        int width = picture.Width / faces;
        icon = Cut(0);
        iconDie = faces > 1 ? Cut(1) : iconDie;
        iconFull = faces > 2 ? Cut(2) : icon;
        (iconAnimated, iconDieAnimated, iconFullAnimated) = ([], [], []);

        Sprite Cut(int face) =>
            new(picture, new Bounds(face * width, 0, width, picture.Height), new Vector2(0.5f));
    }

    private static SKColorF? ColourOf(int[] parts) =>
        parts is [var red, var green, var blue]
            ? new SKColorF(
                (red & 255) / FullColour,
                (green & 255) / FullColour,
                (blue & 255) / FullColour
            )
            : null;
}
