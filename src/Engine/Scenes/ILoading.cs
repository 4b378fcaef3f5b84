namespace Lanternfall.Engine.Scenes;

/// <summary>Something that takes a while. A routine can wait for it.</summary>
public interface ILoading
{
    bool IsDone { get; }
}
