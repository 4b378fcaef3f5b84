using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

/// <summary>A dish with a song on it: covered, open while it is sung, and then with food until that is eaten.</summary>
public sealed class Disk : Component
{
    /// <summary>The cover.</summary>
    public GameObject diskUp = null!;
    public Image sprFood = null!;

    /// <summary>None where there is nothing to sing.</summary>
    public Song? song;

    /// <summary>Of the song that was sung last.</summary>
    public Food? food;
    public Action<Disk>? onClick;

    private Vector2 foodHomePosition;

    public bool hasFood => sprFood.GameObject.IsSwitchedOn;
    public bool canOpen => !hasFood && diskUp.IsSwitchedOn;
    public bool isOpen => !diskUp.IsSwitchedOn;

    public void OnClick() => onClick?.Invoke(this);

    public void OpenAnim()
    {
        diskUp.SetActive(false);
        AudioManager2.Instance.PlaySFX("confirmMenu");
    }

    public void ShowFood()
    {
        sprFood.Sprite = food?.foodImage;
        sprFood.GameObject.SetActive(true);
        foodHomePosition = sprFood.Transform.LocalPosition;
    }

    public void Close()
    {
        diskUp.SetActive(true);
        if (!hasFood)
            return;
        sprFood.GameObject.SetActive(false);
        sprFood.Transform.LocalPosition = foodHomePosition;
    }
}
