namespace Lumo.Playthrough.Worth;

/// <summary>A contraption and where it stands.</summary>
public readonly record struct Bed(string Kind, int Column, int Lane = Garden.LANE);
