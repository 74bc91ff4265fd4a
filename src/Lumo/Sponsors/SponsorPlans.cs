/*
 * Translates the service's plan identifiers into a rank type and a rank. The constructor fills the
 * dictionary once, and TryGetPlanByID only reads it.
 */
namespace Lumo.Sponsors;

/// <summary>What one can pay for.</summary>
public sealed class SponsorPlans
{
    private readonly Dictionary<string, (int RankType, int Rank)> plans = [];

    /// <param name="sensor">The identifiers that the service gives the plans; those of plans that do not exist are empty.</param>
    public SponsorPlans(string sensor, string furnace, string gunpowderBarrel, string blastFurnace)
    {
        Add(sensor, Sensor.TYPE, Sensor.MOONLIGHT_SENSOR);
        Add(furnace, Furnace.TYPE, Furnace.FURNACE);
        Add(gunpowderBarrel, Furnace.TYPE, Furnace.GUNPOWDER_BARREL);
        Add(blastFurnace, Furnace.TYPE, Furnace.BLAST_FURNACE);

        void Add(string id, int type, int rank)
        {
            // Empty identifiers are left out, so a plan without an identifier, looked up as an
            // empty string, is not found. Of two equal identifiers the later one counts.
            if (id.Length > 0)
                plans[id] = (type, rank);
        }
    }

    public bool TryGetPlanByID(string? id, out (int RankType, int Rank) plan) => plans.TryGetValue(id ?? string.Empty, out plan);

    /// <summary>
    /// SponsorManager compares ranks by size and writes them into its cache, so their order decides
    /// which plan includes which.
    /// </summary>
    public static class Furnace
    {
        public const int TYPE = 1;
        public const int FURNACE = 15;
        public const int GUNPOWDER_BARREL = 30;
        public const int BLAST_FURNACE = 50;
    }

    public static class Sensor
    {
        public const int TYPE = 2;
        public const int MOONLIGHT_SENSOR = 10;
    }
}
