namespace YomriI18n;

/// <summary>Something in a scene that shows translated text, as translators need to know it.</summary>
public interface ITranslateComponent
{
    string? Key { get; }
    string? Context { get; }
    IEnumerable<string>? Keys { get; }
    string? Comment { get; }
    /// <summary>"/" and the names of its object and those above, the outermost first.</summary>
    string Path { get; }
}
