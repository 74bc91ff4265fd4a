using System.Collections;

namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Enters a stage.</summary>
[AutoCommandDefinition(VanillaCommandNames.gotolevel)]
public class GotoLevel(string nsp, string name) : SceneCommand(nsp, name)
{
    public override void Invoke(string[] parameters)
    {
        RefuseInLevel();
        var stage = Global.Game.GetStageDefinition(ParseID(parameters[0])) ?? throw Refuse("stage");
        var area = Global.Game.GetAreaDefinition(ParseID(parameters[1])) ?? throw Refuse("area");
        Global.Game.StartCoroutine(Enter(stage.GetID(), area.GetID()));
    }

    private static NamespaceID ParseID(string text) => NamespaceID.Parse(text, Global.BuiltinNamespace);

    // There would be a level without either, and no way out of it.
    private static ArgumentException Refuse(string parameter) =>
        new(Global.Localization.GetTextParticular(LogicStrings.COMMAND_INCORRECT_PARAMETER, LogicStrings.CONTEXT_COMMAND_OUTPUT, parameter));

    private static IEnumerator Enter(NamespaceID stage, NamespaceID area)
    {
        yield return Global.Scene.GotoLevelRoutine();
        Global.Level.InitLevel(area, stage);
    }
}
