namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.palace11)]
public class Palace11Stage(string nsp, string name) : ChapterFinale(nsp, name, static stage => new LockedChestStageBehaviour(stage));
