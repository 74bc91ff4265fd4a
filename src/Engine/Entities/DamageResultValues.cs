namespace Lumo.Engine.Entities;

/// <summary>The numbers of a hit. They are saved with the death that it caused.</summary>
public class DamageResultValues
{
    public float originalAmount;
    public float amount;
    /// <summary>What the health of the part really took of the amount.</summary>
    public float spendAmount;

    public DamageResultValues() { }

    public DamageResultValues(float originalAmount, float amount, float spendAmount)
    {
        this.originalAmount = originalAmount;
        this.amount = amount;
        this.spendAmount = spendAmount;
    }
}
