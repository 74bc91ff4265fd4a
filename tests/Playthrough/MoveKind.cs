namespace Lumo.Playthrough;

public enum MoveKind
{
    Plant,
    Collect,
    /// <summary>Uses a starshard.</summary>
    Evoke,
    Trigger,
    Dig,
}
