namespace Lumo.Vanilla.Contraptions;

/// <summary>Of contraptions that a starshard can drive wild.</summary>
public interface IContraptionEvokeBehaviour
{
    bool CanEvoke(Entity contraption);
    void Evoke(Entity contraption);
}
