namespace Lumo.Talks;

/// <summary>Where somebody stands. The player's own self is heard, but not seen.</summary>
public enum CharacterSide
{
    None = 0,
    Left = 1,
    Right = 2,
    Self = 3,
}
