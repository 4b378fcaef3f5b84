using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>The objects that a stage shows at certain moments, and what it puts in the place of the game's own.</summary>
public partial class MapData
{
    /// <summary>Shown one after the other when the song starts, is won, is lost.</summary>
    public List<GameObject> listStartAnimation = [];

    /// <inheritdoc cref="listStartAnimation"/>
    public List<GameObject> listEndAnimation = [];

    /// <inheritdoc cref="listStartAnimation"/>
    public List<GameObject> listLoseAnimation = [];

    public GameObject? tapArea;
    public GameObject? perfectArea;
    public GameObject? shortNote;
    public GameObject? longNote;
    public GameObject? tapEffect;
    public GameObject? healthBarCustom;
    public GameObject? timeBarCustom;

    /// <summary>How the song is counted in.</summary>
    public IntroData? introAsset;

    /// <summary>Played before the song and at its end.</summary>
    public AudioClip? backgroundMusicStart;

    /// <inheritdoc cref="backgroundMusicStart"/>
    public AudioClip? backgroundMusicEnd;

    /// <summary>Plays when the song is lost, in place of the usual animation.</summary>
    public Animator? animCustomGameOver;

    /// <summary>Takes all texts off the stage.</summary>
    public void DisableAllInGameTextAnimation()
    {
        foreach (var text in GameObject.AllInChildren<TextAnimation>())
            text.GameObject.SetActive(false);
    }
}
