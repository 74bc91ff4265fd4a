namespace Lumo.Playthrough;

public enum MoveKind
{
    Plant,
    Collect,
    /// <summary>Plants a blueprint that lies on the lawn.</summary>
    Lay,
    /// <summary>Uses a starshard.</summary>
    Evoke,
    Trigger,
    Dig,
    /// <summary>Points out a cell to a machine that waits for it.</summary>
    Aim,
    /// <summary>Presses the mouse and means nothing by it.</summary>
    Click,
    /// <summary>With the sword, where there is one.</summary>
    Strike,
}
