namespace Lumo.Saves.Old;

/// <summary>The players of the game before this one.</summary>
public sealed class OldUserList
{
    public const int SLOTS = 8;

    public string?[] usernames { get; } = new string?[SLOTS];
}
