namespace YomriI18n;

/// <summary>A piece of a catalogue template; its text is how it is written there.</summary>
public abstract class PotEntry;
