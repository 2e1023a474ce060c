namespace Vitrail.Collection;

/// <summary>Links a companion to its summoner.</summary>
public sealed class PetOwnerComponent(Entity owner) : IComponent
{
    public Entity Owner { get; } = owner;
}

/// <summary>The owned pet that an entity stands for.</summary>
public sealed class PetComponent(PetCollectData pet) : IComponent
{
    public PetCollectData PetCollectData { get; } = pet;
}

/// <summary>Links a summoner to its companion.</summary>
public sealed class PetSpawnedComponent : IComponent
{
    public Entity? PetEntity { get; private set; }

    public void SpawnedPet(Entity pet) => PetEntity = pet;
}
