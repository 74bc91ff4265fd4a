using System.Diagnostics.CodeAnalysis;

namespace Lumo.Foundation;

/// <summary>Tells living objects of the presentation from destroyed ones.</summary>
public static class KorvexHelper
{
    public static bool Exists([NotNullWhen(true)] this IEngineObject? it) => it is { IsDestroyed: false };
}
