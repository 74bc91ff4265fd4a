namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Changes the artifacts of the level.</summary>
[AutoCommandDefinition(VanillaCommandNames.artifact)]
public class Artifact(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        var slot = ParseSlot(parameters[1], level.GetArtifactSlotCount());
        if (parameters[0] == "set")
            level.ReplaceArtifact(slot, level.Content.GetArtifactDefinition(ParseID(parameters[2])));
        else if (parameters[0] == "remove")
            level.SetArtifact(slot, null);
    }
}
