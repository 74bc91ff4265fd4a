namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Brings what one gets for winning.</summary>
[AutoCommandDefinition(VanillaCommandNames.clearLevel)]
public class ClearLevel(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters) => ClearPickup.Produce(level, ParsePosition(level, [string.Empty]), null);
}
