/*
 * Checks what a model's group gathers from its template and how sorting, ground height and area
 * presets act on it. The horse carries a rider that is a model itself, which shows where one group
 * ends and the next begins. SerializableAnimator's folding of state times is tested here too.
 */
using Lumo.Platform.Rendering;

namespace Lumo.View.Tests.Models;

[Collection(nameof(Studio))]
public class ModelGroupTests
{
    private readonly Studio studio = new(
        ("horse", """
            <horse>
              <EntityModel />
              <Animator controller="swing" />
              <arm><Animator controller="swing" /><AnimatorElement elementName="waving" /></arm>
              <tail><Animator controller="swing" /><SortingGroup sortAtRoot="true" /><SpriteRenderer /></tail>
              <mane><SortingGroup /></mane>
              <feet><PlacementElement lockToGround="true" /></feet>
              <rider extends="rider" at="0 1" />
            </horse>
            """),
        ("rider", "<rider><EntityModel /><Animator controller=\"swing\" /><SpriteRenderer /><ModelAnchor key=\"hand\" /></rider>"),
        ("garden", """
            <garden><AreaModel /><day active="false"><AreaModelPreset /></day><night active="false"><AreaModelPreset presetName="night" /></night></garden>
            """));

    [Fact]
    public void A_group_holds_what_belongs_to_it_and_not_what_rides_on_it()
    {
        var group = studio.Build<EntityModel>("horse").RendererGroup;
        // An animator without a name of its own is called by its place in the list, here 2. The
        // rider's isn't among them.
        Assert.Equal(["main", "waving", "element_2"], group.animators.Select(a => a.elementName));
        // The one renderer is the tail's, and the two sorting groups are tail and mane. The horse
        // declares no anchor, yet has one called root.
        Assert.Equal((1, 2, "root"), (group.renderers.Count, group.subSortingGroups.Count, group.modelAnchors.Single().key));
        Assert.NotNull(group.Object.Find("rider")!.Get<EntityModel>()!.GetAnchor("hand"));
    }

    [Fact]
    public void Only_parts_that_sort_among_other_things_follow_the_order_of_the_figure()
    {
        var model = studio.Build<EntityModel>("horse");
        var tail = model.Object.Find("tail")!.Get<SortingGroup>()!;
        var mane = model.Object.Find("mane")!.Get<SortingGroup>()!;
        model.SortingOrder = 5;
        Assert.Equal((5, 5, 0), (model.sortingGroup!.SortingOrder, tail.SortingOrder, mane.SortingOrder));
        model.CancelSortAtRoot();
        model.SortingOrder = 7;
        // After the cancelling, the tail keeps the 5 it had last and no longer follows to 7.
        Assert.Equal(5, tail.SortingOrder);
    }

    [Fact]
    public void Feet_stay_on_the_ground_while_the_figure_flies()
    {
        var model = studio.Build<EntityModel>("horse");
        model.Object.LocalPosition = new(3, 8, 0);
        model.SetGroundY(2);
        // Lying at 0 in the figure, the feet would hang at height 8; they are held at the ground's
        // 2 instead.
        Assert.Equal(new Vector3(3, 2, 0), model.Object.Find("feet")!.Position);
    }

    [Fact]
    public void An_area_shows_one_preset_and_remembers_the_one_that_was_asked_for()
    {
        var area = studio.Build<AreaModel>("garden");
        area.SetPreset("night");
        Assert.Equal("False True", Shown());
        // No preset has this name, so the one without a name is shown, while the save keeps the
        // name that was asked for.
        area.SetPreset("storm");
        Assert.Equal("True False", Shown());
        Assert.Equal("storm", ((SerializableAreaModelData)area.ToSerializable()).currentPreset);

        string Shown() => string.Join(' ', area.presets.Select(p => p.Object.Active));
    }

    /// <summary>
    /// From 1 upwards, whole rounds are dropped until the time lies from 1 to below 2: 3.75 loses
    /// two and becomes 1.75, and 2 becomes 1. Below zero the fraction stays with its sign, so -1.5
    /// becomes -0.5.
    /// </summary>
    [Theory]
    [InlineData(0.4f, 0.4f)]
    [InlineData(1f, 1f)]
    [InlineData(2f, 1f)]
    [InlineData(3.75f, 1.75f)]
    [InlineData(-0.25f, -0.25f)]
    [InlineData(-1.5f, -0.5f)]
    public void Of_a_state_that_ran_many_rounds_the_last_one_stays(float time, float folded) =>
        Assert.Equal(folded, SerializableAnimator.GetNormalizedTime(time));
}
