/*
 * Turns the variants of a talk character from their written form, which can leave values out, into
 * finished pictures. FromXmlNode reads one template and keeps absent sizes and pivots as null.
 * Once the character's templates are read, ToVariant follows the parents through GetLine and fills
 * each gap from them.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A picture of a character as it is written: it can go on from another one.</summary>
public sealed class TalkCharacterVariantTemplate
{
    /// <summary>
    /// Kept after reading so that GetLine can report a parent cycle at this element.
    /// </summary>
    private readonly XElement node;

    private TalkCharacterVariantTemplate(XElement node) => this.node = node;

    public required NamespaceID id { get; init; }
    public NamespaceID? parent { get; init; }
    public XMLConditionList? unlock { get; init; }
    /// <summary>
    /// Null means not written and lets the parent's value through, while a written 0 counts as a
    /// value and hides it.
    /// </summary>
    public int? width { get; init; }
    public int? height { get; init; }
    public float? pivotX { get; init; }
    public float? pivotY { get; init; }
    public float? extendLeft { get; init; }
    public float? extendRight { get; init; }
    public required TalkCharacterLayer[] layers { get; init; }

    public static TalkCharacterVariantTemplate? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetRequiredNamespaceID("id", defaultNsp, "The id of a TalkCharacterVariantTemplate is invalid.", out var id))
            return null;
        return new TalkCharacterVariantTemplate(node)
        {
            id = id,
            parent = node.GetAttributeNamespaceID("parent", defaultNsp),
            unlock = XMLHelper.GetUnlockConditionsOrObsolete(node, "unlock", "unlock", defaultNsp),
            width = node.GetAttributeInt("width"),
            height = node.GetAttributeInt("height"),
            pivotX = node.GetAttributeFloat("pivotX"),
            pivotY = node.GetAttributeFloat("pivotY"),
            extendLeft = node.GetAttributeFloat("extendLeft"),
            extendRight = node.GetAttributeFloat("extendRight"),
            layers = [.. node.GetChildren("layer").Select(n => TalkCharacterLayer.FromXmlNode(n, defaultNsp))],
        };
    }

    /// <summary>Each value is that of the nearest template that has one; the layers of all lie on each other, the farthest below.</summary>
    public TalkCharacterVariant ToVariant(IReadOnlyList<TalkCharacterVariantTemplate> templates)
    {
        // If A has parent B and B has parent C, the line is A, B, C. With no width in A, 120 in B
        // and 100 in C, the result is 120; the layers come as C, B, A. The id and the unlock
        // conditions are A's own and not inherited.
        var line = GetLine(templates);
        return new TalkCharacterVariant
        {
            id = id,
            unlock = unlock,
            width = Nearest(t => t.width) ?? 0,
            height = Nearest(t => t.height) ?? 0,
            pivotX = Nearest(t => t.pivotX) ?? 0.5f,
            pivotY = Nearest(t => t.pivotY) ?? 0.5f,
            widthExtend = new(Nearest(t => t.extendLeft) ?? 0, Nearest(t => t.extendRight) ?? 0),
            layers = [.. Enumerable.Reverse(line).SelectMany(t => t.layers)],
        };

        // The struct constraint makes T? a Nullable, so a miss yields null and the ?? defaults
        // apply.
        T? Nearest<T>(Func<TalkCharacterVariantTemplate, T?> value) where T : struct => line.Select(value).FirstOrDefault(v => v is not null);
    }

    /// <summary>This one, its parent, and so on.</summary>
    private List<TalkCharacterVariantTemplate> GetLine(IReadOnlyList<TalkCharacterVariantTemplate> templates)
    {
        List<TalkCharacterVariantTemplate> line = [];
        // A parent that isn't among the given templates ends the line without a report.
        for (var next = this; next is not null; next = next.parent is null ? null : templates.FirstOrDefault(t => t.id == next.parent))
        {
            // With A and B as each other's parents, the line holds A, B when A comes up again;
            // this check is what notices the circle.
            if (line.Contains(next))
            {
                node.Fail(new InvalidOperationException(
                    $"A recursion exception has been occured while loading talk character {next.id} from talkcharacter.xml, "
                    + "maybe a cycle parent reference is present."));
                break;
            }
            line.Add(next);
        }
        return line;
    }
}
