/*
 * Writes one document to a stream as a series of calls: a single value, or a container that is
 * started, filled and ended, with WriteKey before each value in a compound. A step is checked
 * first, then writes its bytes, and OnValueWriten reports a finished value to the context around
 * it. Compounds write directly, while lists collect their elements in memory until their end. Once
 * the outermost value is finished, isComplete is set and Close may be called.
 */
using System.Text;

namespace Lumo.NBT;

/// <summary>Writes a document step by step, and refuses steps that do not fit.</summary>
public sealed partial class NBTWriter : IDisposable
{
    private readonly Encoding encoding;
    private readonly Stack<Context> contexts = new();
    private bool isComplete;

    public NBTWriter(Stream stream, Encoding encoding)
    {
        BaseStream = stream;
        this.encoding = encoding;
        // Stands for the outermost level and stays at the bottom of the stack, so Current exists
        // at any time.
        contexts.Push(new Context(stream));
    }

    public Stream BaseStream { get; }
    public Stream CurrentStream => Current.Stream;

    private Context Current => contexts.Peek();

    public void WriteCompoundStart()
    {
        CheckValidation(Condition.Value);
        // Must come before the push, because the header takes its name from the context around the
        // compound.
        WriteHeader(NBTType.Compound);
        contexts.Push(new CompoundContext(CurrentStream));
    }

    public void WriteKey(string name)
    {
        CheckValidation(Condition.Key);
        // The cast holds because CheckValidation has refused lists and the outermost level.
        var compound = (CompoundContext)Current;
        if (!compound.Names.Add(name))
            throw new ArgumentException($"Attempting to write a duplicate key \"{name}\" into compound.");
        compound.CurrentName = name;
        compound.ExpectingValue = true;
    }

    public void Write(byte value) => Write(new NBTData(value));
    public void Write(short value) => Write(new NBTData(value));
    public void Write(int value) => Write(new NBTData(value));
    public void Write(long value) => Write(new NBTData(value));
    public void Write(float value) => Write(new NBTData(value));
    public void Write(double value) => Write(new NBTData(value));
    public void Write(byte[] value) => Write(new NBTData(value));
    public void Write(string value) => Write(new NBTData(value));
    public void Write(int[] value) => Write(new NBTData(value));
    public void Write(long[] value) => Write(new NBTData(value));

    public void WriteListStart()
    {
        CheckValidation(Condition.Value);
        // No header yet: WriteListEnd writes it, and the name waits in the context around the list
        // until then.
        contexts.Push(new ListContext());
    }

    public void WriteListEnd()
    {
        CheckValidation(Condition.ListEnd);
        // Popped first, so that header and content go to the surrounding stream. In UTF-8 on a
        // little-endian machine, the ints 7 and 8 under "a" become 09, 01 00, 61, then 03 and 02
        // 00 00 00, then 07 00 00 00 and 08 00 00 00.
        var list = (ListContext)contexts.Pop();
        WriteHeader(NBTType.List);
        CurrentStream.WriteByte((byte)list.ElementType);
        CurrentStream.Write(BitConverter.GetBytes(list.Count));
        list.Content.WriteTo(CurrentStream);
        OnValueWriten(NBTType.List);
    }

    public void WriteCompoundEnd()
    {
        CheckValidation(Condition.CompoundEnd);
        // The zero is the None type that NBTMapper takes as the end of a compound.
        CurrentStream.WriteByte(0);
        contexts.Pop();
        OnValueWriten(NBTType.Compound);
    }

    /// <summary>Throws, and leaves the stream open, while the document is not complete.</summary>
    public void Close()
    {
        if (!isComplete)
            throw new NotReachedEndException("尝试关闭一个未闭合的NBT标签。");
        BaseStream.Close();
    }

    /// <summary>
    /// Unlike Close, does not ask whether the document is complete, so leaving a using block early
    /// does not throw here.
    /// </summary>
    public void Dispose() => BaseStream.Dispose();

    private void Write(NBTData data)
    {
        CheckValidation(Condition.Value);
        // Made first, so that a text that is too long leaves nothing half written.
        var bytes = data.GetValueBytes(encoding);
        WriteHeader(data.DataType);
        CurrentStream.Write(bytes);
        OnValueWriten(data.DataType);
    }

    private void WriteHeader(NBTType type)
    {
        // Elements of a list have neither type nor name of their own.
        if (Current.Container == Container.List)
            return;
        // Encoded before the type is written, so a name that is too long throws with the stream
        // untouched.
        var name = NBTData.Tool.StringToBytes(Current is CompoundContext compound ? compound.CurrentName : string.Empty, encoding);
        CurrentStream.WriteByte((byte)type);
        CurrentStream.Write(name);
    }

    /// <summary>
    /// Must run after the context of a finished container is popped, since the value counts for the
    /// context around it.
    /// </summary>
    private void OnValueWriten(NBTType type)
    {
        switch (Current)
        {
            case ListContext list:
                list.ElementType = type;
                list.Count++;
                break;
            case CompoundContext compound:
                compound.CurrentName = string.Empty;
                // Opens the way for the next name. Until then WriteKey is refused, and after it a
                // value without a name is.
                compound.ExpectingValue = false;
                break;
            default:
                // Reached at the outermost level alone, where one value makes the whole document.
                isComplete = true;
                break;
        }
    }
}
