/*
 * Refuses the kinds of values that SaveTextReader cannot read back, so that saving fails instead
 * of making text that no one can load. The exception comes before anything of the value is
 * written, but a name that WriteName has put out stays in the text.
 */
using MongoDB.Bson;

namespace Lumo.Logic.Serialization;

// Kinds of values that no save holds.
internal sealed partial class SaveTextWriter
{
    public override void WriteBinaryData(BsonBinaryData binaryData) => throw Unused(BsonType.Binary);
    /// <summary>
    /// Bytes are reported as Binary too, since BSON has no kind of its own for them.
    /// </summary>
    public override void WriteBytes(byte[] bytes) => throw Unused(BsonType.Binary);
    public override void WriteDateTime(long value) => throw Unused(BsonType.DateTime);
    public override void WriteDecimal128(Decimal128 value) => throw Unused(BsonType.Decimal128);
    public override void WriteJavaScript(string code) => throw Unused(BsonType.JavaScript);
    public override void WriteJavaScriptWithScope(string code) => throw Unused(BsonType.JavaScriptWithScope);
    public override void WriteMaxKey() => throw Unused(BsonType.MaxKey);
    public override void WriteMinKey() => throw Unused(BsonType.MinKey);
    public override void WriteObjectId(ObjectId objectId) => throw Unused(BsonType.ObjectId);
    public override void WriteRegularExpression(BsonRegularExpression regex) => throw Unused(BsonType.RegularExpression);
    public override void WriteSymbol(string value) => throw Unused(BsonType.Symbol);
    public override void WriteTimestamp(long value) => throw Unused(BsonType.Timestamp);
    public override void WriteUndefined() => throw Unused(BsonType.Undefined);

    /// <summary>
    /// Gets the kind from its caller, as the writer, unlike the reader, has no current type to
    /// name.
    /// </summary>
    private static NotSupportedException Unused(BsonType type) => new($"Saves hold no {type}.");
}
