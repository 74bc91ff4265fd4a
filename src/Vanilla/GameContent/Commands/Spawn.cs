namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Brings an entity onto the lawn.</summary>
[AutoCommandDefinition(VanillaCommandNames.spawn)]
public class Spawn(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        var id = ParseID(parameters[1]);
        var position = ParsePosition(level, parameters);
        var place = parameters[0] switch { "pos" => 5, "tile" => 4, _ => int.MaxValue };
        var faction = place < parameters.Length ? CommandUtility.ParseOptionalInt(parameters[place], -1) : -1;
        var param = new SpawnParams();
        if (faction >= 0)
            param.SetProperty(EngineEntityProps.FACTION, faction);
        level.Spawn(id, position, null, param);
    }
}
