namespace Lumo.ContentCheck.Contract;

/// <summary>Calls by which rules tell a figure what is the matter.</summary>
internal static class FigureTalk
{
    /// <summary>"a:NAME" for a parameter of its animators, "m:NAME" for a property or trigger of its model, and null where nothing is told.</summary>
    public static string? Read(string call, object?[] given)
    {
        var kind = call switch
        {
            "TriggerAnimation" or "SetAnimationBool" or "SetAnimationInt" or "SetAnimationFloat" => "a:",
            "SetModelProperty" or "TriggerModel" => "m:",
            _ => null,
        };
        return kind is not null && given.OfType<string>().FirstOrDefault() is { } name ? kind + name : null;
    }
}
