/*
 * Delays the summoning to the configured frame of the cast, then reads the equipped pet from the
 * data its caster was built with and hands it to the pet spawner.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Summons the hero's equipped pet on the ground beside the caster. Without a pet it summons nothing.</summary>
public class SpawnPetSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        AddLoopable(new DelayedCall(Seconds(info.activeFrame), Summon));
    }

    private void Summon()
    {
        // Casters built without main character data have no equipped pet to look up, so they leave
        // here.
        if (Context.PetSpawner is not { } spawner || !CasterArgs.Contains(TemplateArgsName.MainCharacterData))
            return;
        var hero = CasterArgs.GetEntry<MainCharacterData>(TemplateArgsName.MainCharacterData);
        if (PetUtils.GetPetEquipped(hero)?.petConfigId is not { } pet)
            return;
        // The offset is mirrored with the caster before the point is clamped to the ground.
        var point = Environment.MapColliders.ClampPositionToGround((Vector2)Caster.Position + Caster.Mirrored(info.offset));
        // Must precede SpawnEntity, which does not take the owner as an argument.
        spawner.SetOwner(Entity);
        spawner.SpawnEntity(
            new(pet.groupId, pet.subId),
            1,
            point.X,
            point.Y,
            SpawnSource.Skill,
            Caster.FacingDirection,
            [pet.subId],
            Caster.Group
        );
    }

    public class Info
    {
        public int activeFrame;

        /// <summary>From a caster who faces right.</summary>
        public Vector2 offset;
    }
}
