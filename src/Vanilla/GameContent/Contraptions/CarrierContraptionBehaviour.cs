namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Marks a carrier and whoever stands on it.</summary>
public abstract class CarrierContraptionBehaviour : EntityBehaviourDefinition, ICarrierBehaviour
{
    protected CarrierContraptionBehaviour(string nsp, string name) : base(nsp, name)
    {
        AddAura(new PassengerAura(GetPassenagerBuffID()));
        AddAura(new CarrierAura(GetCarrierBuffID()));
    }

    public virtual void UpdateCarrier(Entity carrier)
    {
        foreach (var aura in carrier.GetAuraEffects())
            aura.UpdateAura();
    }

    protected abstract NamespaceID GetCarrierBuffID();
    protected abstract NamespaceID GetPassenagerBuffID();

    public class PassengerAura(NamespaceID buffID) : AuraEffectDefinition(buffID)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source is not Entity carrier)
                return;
            foreach (var grid in carrier.GetGridsToTake())
            {
                foreach (var passenger in grid?.GetEntities() ?? [])
                {
                    if (passenger != carrier)
                        results.Add(passenger);
                }
            }
        }
    }

    public class CarrierAura(NamespaceID buffID) : AuraEffectDefinition(buffID)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source is Entity carrier && carrier.HasPassenger())
                results.Add(carrier);
        }
    }
}
