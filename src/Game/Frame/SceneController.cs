namespace Lanternfall.Game.Frame;

public partial class SceneController
{
    /// <summary>Leaves for another scene.</summary>
    public virtual void LoadScene(string name) => World.Scenes.Load(name);
}
