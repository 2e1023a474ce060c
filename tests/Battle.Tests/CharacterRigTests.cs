namespace Vitrail.Game.Tests;

public sealed class CharacterRigTests : ContentRun
{
    [Fact]
    public void A_figure_file_gives_a_character_hit_boxes_a_chain_and_components_of_its_own()
    {
        Write(
            "Figures/Skeleton.json",
            """{ "body": [100, 100], "joints": { "Arm": { "at": [100, 100], "angle": 90 }, "Claw": { "parent": "Arm", "at": [50, 0] } } }"""
        );
        Write(
            "Figures/Crab.json",
            """
            { "skeleton": "Figures/Skeleton", "chain": ["Arm", "Claw"],
              "hitBoxes": [{ "on": "Claw", "at": [50, 0], "size": [40, 20], "weight": 2 }],
              "components": [
                { "__type__": "ParasiteSlots", "__value__": { "slots": [{ "name": "Claw" }] } },
                { "__type__": "PhysicsSpikedChainAttachment", "__value__": { "leftChainStartJoint": "Arm" } } ] }
            """
        );
        Write("Figures/GiantCrab.json", """{ "like": "Figures/Crab", "ids": ["7_1"], "size": 2 }""");
        Run.Step();
        var template = CharacterTemplates.Build("Characters/Group_7/1/7_1")!;
        var (crab, other) = (Templates.Instantiate(template), Templates.Instantiate(template));
        crab.Transform.LocalScale = new(-1, 1, 1);
        other.Get<ParasiteSlots>()!.slots[0].used = true;

        var parts = crab.Get<WeightColliders>()!.Obtain();
        var found = new List<Collider>();
        Collisions.FindInCircle(new(-2, 4.35f), 0.01f, ~0, found);

        Assert.Equal([2, 1], parts.Select(part => part.weight));
        Assert.Same(parts[0].collider, Assert.Single(found));
        Assert.Equal(["Arm", "Claw"], crab.Get<ChainSolver>()!.Bones.Select(bone => bone.Owner.Name));
        Assert.Equal("Claw", crab.Get<ParasiteSlots>()!.FindAvailableSlot()!.name);
        Assert.Equal("Arm", crab.Get<PhysicsSpikedChainAttachment>()!.leftChainStartJoint);
    }
}
