namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Changes the cards of the level.</summary>
[AutoCommandDefinition(VanillaCommandNames.blueprint)]
public class Blueprint(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        var slot = ParseSlot(parameters[1], level.GetSeedSlotCount());
        if (parameters[0] == "set")
        {
            var id = ParseID(parameters[2]);
            if (level.IsConveyorMode())
                return;
            var pack = level.CreateSeedPack(id);
            pack?.SetStartRecharge(true);
            level.ReplaceSeedPackAt(slot, pack);
        }
        else if (parameters[0] == "remove" && !level.IsConveyorMode())
            level.RemoveSeedPackAt(slot);
    }
}
