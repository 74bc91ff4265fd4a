namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Marks the stages whose enemies may carry gems.</summary>
public class GemStageBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef);
