namespace Lumo.Engine.Properties;

/// <summary>
/// What the properties of a definition read as, defaults included. All things of a kind share it: most of what is read in a battle nobody
/// ever changed, so a new thing finds it answered.
/// </summary>
internal sealed class PropertyAnswers
{
    private static readonly Lock syncLock = new();
    // Replaced as a whole, since battles may run side by side, a thread each.
    private PropertyReadings readings = new();

    public bool TryGetValue(int number, out object? value) => readings.TryGetValue(number, out value);

    public void Add(int number, object? value)
    {
        lock (syncLock)
        {
            var more = readings.Copy();
            more.Set(number, value);
            readings = more;
        }
    }
}
