/*
 * Refuses the kinds of values that TakeValue never reports, so that the class still has the
 * members that BsonReader demands. A call throws at once and leaves State and the position as they
 * were.
 */
using MongoDB.Bson;

namespace Lumo.Logic.Serialization;

// Kinds of values that no save holds.
internal sealed partial class SaveTextReader
{
    public override BsonBinaryData ReadBinaryData() => throw Unused();
    public override byte[] ReadBytes() => throw Unused();
    public override long ReadDateTime() => throw Unused();
    public override Decimal128 ReadDecimal128() => throw Unused();
    public override string ReadJavaScript() => throw Unused();
    public override string ReadJavaScriptWithScope() => throw Unused();
    public override void ReadMaxKey() => throw Unused();
    public override void ReadMinKey() => throw Unused();
    public override ObjectId ReadObjectId() => throw Unused();
    public override BsonRegularExpression ReadRegularExpression() => throw Unused();
    public override string ReadSymbol() => throw Unused();
    public override long ReadTimestamp() => throw Unused();
    public override void ReadUndefined() => throw Unused();

    /// <summary>
    /// Names the kind that the reader stands at, not the one that was asked for: ReadBytes at a
    /// text says "Saves hold no String."
    /// </summary>
    private NotSupportedException Unused() => new($"Saves hold no {CurrentBsonType}.");
}
