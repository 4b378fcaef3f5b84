namespace Lanternfall.Game.Stage;

/// <summary>Who can sing the notes of the lanes.</summary>
public interface ISingingCharacter
{
    void Sing(int lane);
    void SingLongStart(int lane);
    void SingLongEnd(int lane);
    void MissNote(int lane);
}
