using System.Text;
using Lumo.NBT;

namespace Lumo.Tests.IO;

public class NBTTests
{
    private static readonly byte[] small = [0x0A, 0, 0, 1, 1, 0, 0x61, 5, 0];

    [Fact]
    public void All_kinds_come_back()
    {
        var all = new NBTData();
        (string Name, NBTData Value)[] values =
        [
            ("b", (byte)200), ("s", (short)-3), ("i", 70000), ("l", 1L << 40), ("f", 0.5f), ("d", 0.1), ("t", "灯"),
            ("bs", new byte[] { 1, 2 }), ("is", new[] { 5, 6 }), ("ls", new[] { 7L }),
        ];
        foreach (var (name, value) in values)
            all.Add(name, value);
        all.Add("list", new NBTData { (NBTData)"x", (NBTData)"y" });
        var read = NBTMapper.ToObject(all.ToBytes(Encoding.UTF8), Encoding.UTF8)!;
        Assert.Equal(all.ToJson(), read.ToJson());
        Assert.Equal(200, (int)read["b"]);
        Assert.Equal(new NBTData(6), read["is"][1]);
    }

    [Fact]
    public void The_writer_writes_what_the_reader_reads()
    {
        var stream = new MemoryStream();
        var writer = new NBTWriter(stream, Encoding.UTF8);
        Assert.Equal("尝试向最外层写入键名。", Assert.Throws<InvalidOperationException>(() => writer.WriteKey("a")).Message);
        writer.WriteCompoundStart();
        Assert.Throws<NotReachedEndException>(writer.Close);
        writer.WriteKey("a");
        Assert.Equal("尝试向键名后方写入键名。", Assert.Throws<InvalidOperationException>(() => writer.WriteKey("b")).Message);
        writer.Write((byte)5);
        writer.WriteCompoundEnd();
        writer.Close();
        Assert.Equal(small, stream.ToArray());
        Assert.Equal(5, NBTMapper.ToObject(small, Encoding.UTF8)!["a"].byteValue);
    }

    [Fact]
    public void A_list_knows_its_length_last()
    {
        var stream = new MemoryStream();
        var writer = new NBTWriter(stream, Encoding.UTF8);
        writer.WriteListStart();
        foreach (var text in new[] { "a", "b", "c" })
            writer.Write(text);
        writer.WriteListEnd();
        Assert.Equal("[\"a\",\"b\",\"c\"]", NBTMapper.ToObject(stream.ToArray(), Encoding.UTF8)!.ToJson());
    }

    [Fact]
    public void Damaged_files_are_refused_at_once()
    {
        var deep = new byte[20000];
        for (var i = 3; i + 5 < deep.Length; i += 5)
            (deep[i], deep[i + 1]) = (9, 1);
        deep[0] = 9;
        Assert.Throws<InvalidDataException>(() => NBTMapper.ToObject(deep, Encoding.UTF8));
        Assert.Throws<InvalidDataException>(() => NBTMapper.ToObject([12, 0, 0, 255, 255, 255, 127], Encoding.UTF8));
        Assert.Throws<ArgumentOutOfRangeException>(() => NBTMapper.ToObject([13, 0, 0], Encoding.UTF8));
        Assert.Null(NBTMapper.ToObject([0], Encoding.UTF8));
    }
}
