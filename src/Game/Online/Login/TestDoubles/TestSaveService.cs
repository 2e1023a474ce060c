namespace Vitrail.Online;

/// <summary>For developers: saves to the older storage.</summary>
public sealed class TestSaveService : FirebaseSaveService
{
    protected override Task Store(string userId, UserData userData) => new StorageFirebase(userId).Save(userData);
}
