namespace Lumo.Engine.Properties;

/// <summary>
/// What properties read as, by number. Nothing is asked for more often in a battle, so an answer lies where its number leads, or close
/// behind, and not three steps away as in a dictionary.
/// </summary>
internal struct PropertyReadings()
{
    private const int FIRST_SIZE = 16;

    // Many things never have anything of their own. One place, and always free.
    private static readonly Reading[] nothing = new Reading[1];

    // A power of two, never more than half full. A number keeps its place, since a property that has changed will be read again.
    private Reading[] readings = nothing;
    private int taken;

    public readonly bool TryGetValue(int number, out object? value)
    {
        ref var reading = ref Find(number);
        value = reading.Value;
        return reading.IsKnown;
    }

    public void Set(int number, object? value)
    {
        // Free places have the number of no property.
        if (number == 0)
            return;
        if (Find(number).Number == 0 && 2 * ++taken > readings.Length)
            Grow();
        Find(number) = new Reading(number, true, value);
    }

    public readonly void Remove(int number) => Find(number).IsKnown = false;

    public void Clear()
    {
        Array.Clear(readings);
        taken = 0;
    }

    public readonly PropertyReadings Copy() => this with { readings = [.. readings] };

    /// <summary>The place that the number has, or would take.</summary>
    private readonly ref Reading Find(int number)
    {
        var places = readings;
        for (var place = number; ; place++)
        {
            ref var reading = ref places[place & (places.Length - 1)];
            if (reading.Number == number || reading.Number == 0)
                return ref reading;
        }
    }

    private void Grow()
    {
        var before = readings;
        readings = new Reading[Math.Max(FIRST_SIZE, 2 * before.Length)];
        foreach (var reading in before)
        {
            if (reading.Number != 0)
                Find(reading.Number) = reading;
        }
    }

    private record struct Reading(int Number, bool IsKnown, object? Value);
}
