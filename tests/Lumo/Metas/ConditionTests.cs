using System.Reflection;
using System.Xml.Linq;

namespace Lumo.Tests.Metas;

public class ConditionTests
{
    [Theory]
    [InlineData("<x/>", false)]
    [InlineData("<x><condition/></x>", true)]
    [InlineData("<x><condition required='a;;lumo:b'/></x>", true)]
    [InlineData("<x><condition required='a c'/></x>", false)]
    [InlineData("<x><condition required='a' requiredNot='b'/></x>", false)]
    [InlineData("<x><condition required='c'/><condition requiredNot='c' requiredGroups='open' requiredNotGroups='shut'/></x>", true)]
    [InlineData("<x><condition requiredGroups='shut'/></x>", false)]
    [InlineData("<x><condition requiredGroups='missing'/></x>", false)]
    public void One_met_condition_is_enough(string XML, bool met)
    {
        var save = Save.With("a", "b");
        save.Groups["open"] = ReadGroup("<group id='open'><conditions><condition/></conditions></group>");
        save.Groups["shut"] = ReadGroup("<group id='shut'/>");

        Assert.Equal(met, XMLConditionList.FromXmlNode(XElement.Parse(XML), "lumo").MeetsConditions(save.Data));
    }

    [Theory]
    [InlineData("<x unlock='a'/>", true)]
    [InlineData("<x unlock='c'/>", false)]
    [InlineData("<x unlock='!'/>", null)]
    [InlineData("<x/>", null)]
    [InlineData("<x unlock='a'><unlock/></x>", false)]
    public void An_attribute_can_name_what_is_required(string XML, bool? met) =>
        Assert.Equal(met, XMLHelper.GetUnlockConditionsOrObsolete(XElement.Parse(XML), "unlock", "unlock", "lumo")?.MeetsConditions(Save.With("a").Data));

    [Theory]
    [InlineData("requiredGroups", "requiredGroups")]
    [InlineData("requiredNotGroups", "requiredGroups")]
    [InlineData("requiredNotGroups", "requiredNotGroups")]
    public void Groups_that_depend_on_themselves_are_locked(string first, string second)
    {
        using var log = new LogEntries();
        var save = Save.With();
        save.Groups["a"] = ReadGroup($"<group id='a'><conditions><condition {first}='b'/></conditions></group>");
        save.Groups["b"] = ReadGroup($"<group id='b'><conditions><condition {second}='a'/></conditions></group>");

        Assert.False(save.Groups["a"].IsUnlocked(save.Data));
        Assert.False(save.Groups["b"].IsUnlocked(save.Data));
        Assert.False(save.Groups["a"].IsUnlocked(save.Data));
        Assert.Equal(["The unlock group a depends on itself.", "The unlock group b depends on itself."], log.All);
    }

    [Fact]
    public void Conditions_are_written_as_they_were_read()
    {
        const string XML = "<unlock><condition required=\"lumo:a mod:b\" requiredGroups=\"lumo:c\" /><condition /></unlock>";
        var list = XMLConditionList.FromXmlNode(XElement.Parse(XML.Replace("<condition />", "<condition requiredNot=\"\" />")), "lumo");

        Assert.Equal(XML, list.ToXmlNode("unlock").ToString(SaveOptions.DisableFormatting));
    }

    private static UnlockGroupMeta ReadGroup(string XML) => UnlockGroupMeta.FromXmlNode(XElement.Parse(XML), "lumo")!;

    /// <summary>A profile's progress, of which conditions ask two things.</summary>
    public class Save : DispatchProxy
    {
        private readonly HashSet<string> unlocks = [];

        public Dictionary<string, UnlockGroupMeta> Groups { get; } = [];
        public IGlobalSaveData Data => (IGlobalSaveData)(object)this;

        public static Save With(params string[] unlocks)
        {
            var save = (Save)(object)Create<IGlobalSaveData, Save>();
            save.unlocks.UnionWith(unlocks);
            return save;
        }

        protected override object? Invoke(MethodInfo? method, object?[]? args)
        {
            var path = ((NamespaceID)args![0]!).Path;
            return method!.Name switch
            {
                nameof(IGlobalSaveData.IsUnlocked) => unlocks.Contains(path),
                nameof(IGlobalSaveData.IsGroupUnlocked) => Groups.TryGetValue(path, out var group) && group.IsUnlocked(Data),
                _ => throw new NotSupportedException(method.Name),
            };
        }
    }
}
