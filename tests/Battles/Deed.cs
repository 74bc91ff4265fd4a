namespace Lumo.Battles.Tests;

/// <summary>Prepares a battle, and tells what has to become so. In a table, each has a line that says what a player sees.</summary>
internal delegate Func<bool> Deed(Battle battle);
