/*
 * Registers the spike block, whose behaviour comes entirely from SpikesBehaviour.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

[AutoEntityBehaviourDefinition(VanillaContraptionNames.spikeBlock)]
public class SpikeBlock(string nsp, string name) : SpikesBehaviour(nsp, name);
