/*
 * Carries an advice's keys, arguments, priority and remaining ticks into a save, but not its
 * translated text.
 */
namespace Lumo.Levels.Components;

public sealed class SerializableAdviceComponent : ISerializableLevelComponent
{
    public string? adviceContext;
    public string? adviceKey;
    public string? advicePluralKey;
    public long advicePluralNum;
    public int advicePriority;
    public int adviceTimeout;
    public string[]? adviceArgs;
}
