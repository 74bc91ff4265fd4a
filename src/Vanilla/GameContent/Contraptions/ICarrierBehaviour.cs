namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Of contraptions that others stand on.</summary>
public interface ICarrierBehaviour
{
    void UpdateCarrier(Entity carrier);
}
