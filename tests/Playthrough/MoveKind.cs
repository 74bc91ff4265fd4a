namespace Lumo.Playthrough;

public enum MoveKind
{
    Plant,
    /// <summary>Takes the blueprint with the trigger, so that the contraption goes off where it is put.</summary>
    PlantTriggered,
    Collect,
    /// <summary>Uses a starshard.</summary>
    Evoke,
    Trigger,
    Dig,
}
