namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Drops a blueprint onto the lawn.</summary>
[AutoCommandDefinition(VanillaCommandNames.spawnBlueprint)]
public class SpawnBlueprint(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        var param = new SpawnParams();
        param.SetProperty(VanillaPickupProps.CONTENT_ID, ParseID(parameters[1]));
        level.Spawn(VanillaPickupID.blueprintPickup, ParsePosition(level, parameters), null, param);
    }
}
