/*
 * Turns a colour into text and back by way of Color32, so each channel is rounded to 8 bits on
 * saving.
 */
using System.Globalization;
using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Serializers;

namespace Lumo.Engine.Serialization;

/// <summary>Saves a colour as "#RRGGBBAA". A text that is no such colour reads as clear.</summary>
public class ColorSerializer : StructSerializerBase<Color>
{
    public override void Serialize(BsonSerializationContext context, BsonSerializationArgs args, Color value)
    {
        var bytes = (Color32)value;
        context.Writer.WriteString("#" + Convert.ToHexString([bytes.R, bytes.G, bytes.B, bytes.A]));
    }

    public override Color Deserialize(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var text = context.Reader.ReadString();
        // The length is tested first, so that an empty text never reaches text[0]; "#FFF" is
        // refused here too.
        if (text.Length != 9 || text[0] != '#' || !uint.TryParse(text.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var rgba))
            return Color.Clear;
        // Red is the highest byte: "#FF000080" parses to 0xFF000080, which gives 255, 0, 0 and
        // 128.
        return new Color32((byte)(rgba >> 24), (byte)(rgba >> 16), (byte)(rgba >> 8), (byte)rgba);
    }
}
