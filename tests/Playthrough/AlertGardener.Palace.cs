namespace Lumo.Playthrough;

// What he knows of the last chapter's cards.
public sealed partial class AlertGardener
{
    private static Dictionary<string, Craft> Palace => new()
    {
        ["diamond_spikes"] = new(5, static (gardener, card, lane) => gardener.Spike(card, lane)),
    };
}
