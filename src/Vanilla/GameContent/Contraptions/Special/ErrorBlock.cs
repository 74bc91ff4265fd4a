namespace Lumo.Vanilla.GameContent.Contraptions.Special;

/// <summary>What becomes of a block told to become something that does not exist.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.errorBlock)]
public class ErrorBlock(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public override bool CanEvoke(Entity entity) => false;
}
