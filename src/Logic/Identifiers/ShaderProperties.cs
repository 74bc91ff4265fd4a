/*
 * Names shader properties as strings, which have to match the names declared in the shaders letter
 * for letter.
 */
namespace Lumo.Logic.Identifiers;

/// <summary>The drawing values that the rules set on models.</summary>
public static class ShaderProperties
{
    /// <summary>
    /// By common shader convention, ST holds the texture's scale in x and y and its offset in z and
    /// w.
    /// </summary>
    public const string MAIN_TEX_ST = "_MainTex_ST";
    public const string LOCAL_RECT = "_LocalRect";
    public const string BURN_VALUE = "_BurnValue";
    /// <summary>
    /// The property is called _Color, not _Tint.
    /// </summary>
    public const string TINT = "_Color";
    public const string COLOR_OFFSET = "_ColorOffset";
    public const string HSV_OFFSET = "_HSVOffset";
    public const string DEPTH_TEST = "_DepthTest";
    public const string GRAYSCALE = "_Grayscale";
    public const string LIGHT_DISABLED = "_LightDisabled";
}
