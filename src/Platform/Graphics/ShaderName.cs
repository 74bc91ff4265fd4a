/*
 * Gives each distinct name one number that holds until the program ends, so values can be compared
 * as integers.
 */
using System.Collections.Concurrent;

namespace Lumo.Platform.Graphics;

/// <summary>Numbers for the names of shader values, so that no text is compared while drawing.</summary>
public static class ShaderName
{
    /// <summary>
    /// Must stay above the names below: static fields are set in written order, and Of needs the
    /// dictionary.
    /// </summary>
    private static readonly ConcurrentDictionary<string, int> numbers = new();
    private static int last;

    public static readonly int Color = Of("_Color");
    public static readonly int ColorOffset = Of("_ColorOffset");
    public static readonly int HsvOffset = Of("_HSVOffset");
    public static readonly int Grayscale = Of("_Grayscale");
    public static readonly int LightDisabled = Of("_LightDisabled");
    public static readonly int LightBackground = Of("_LightBackground");
    public static readonly int LightGlobal = Of("_LightGlobal");
    public static readonly int BackgroundTint = Of("_BackgroundTint");
    public static readonly int HdrDisabled = Of("_HDRDisabled");

    /// <summary>
    /// Numbers start at 1; threads racing on a new name may skip one, but all get the stored
    /// number.
    /// </summary>
    public static int Of(string name) => numbers.GetOrAdd(name, static _ => Interlocked.Increment(ref last));
}
