using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Tests.Core.Accounts;

public sealed class CredentialStoreTests : StageTest
{
    private string VaultFile => Path.Combine(Host.Stage.DataFolder, "credentials.bin");

    [Fact]
    public void A_secret_from_the_preferences_moves_into_a_file_that_only_its_owner_can_read()
    {
        PlayerPrefsHelper.SetString("KEY", "old secret");
        Assert.Equal("old secret", new CredentialStore().Get("KEY"));

        Assert.False(PlayerPrefsHelper.HasKey("KEY"));
        Assert.Equal("old secret", new CredentialStore().Get("KEY"));
        Assert.DoesNotContain("old secret", File.ReadAllText(VaultFile));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(VaultFile));
    }

    [Theory]
    [InlineData(3)]
    [InlineData(30)]
    public void Damaged_files_count_as_empty_and_are_replaced(int bytesLeft)
    {
        new CredentialStore().Set("KEY", "secret");
        foreach (var file in new[] { VaultFile, Path.Combine(Host.Stage.DataFolder, "copy", "credentials.bin") })
            File.WriteAllBytes(file, File.ReadAllBytes(file)[..bytesLeft]);
        var store = new CredentialStore();
        Assert.Equal("", store.Get("KEY"));
        Assert.Equal("CredentialsUnreadable", Assert.Single(Tracker.Errors).Name);

        store.Set("KEY", "new");
        Assert.Equal("new", new CredentialStore().Get("KEY"));
    }

    [Fact]
    public void The_file_takes_over_only_when_the_systems_vault_fails()
    {
        var system = new Keyring();
        new CredentialStore { SystemVault = system }.Set("KEY", "first");
        var store = new CredentialStore { SystemVault = system };
        Assert.Equal(("first", false), (store.Get("KEY"), File.Exists(VaultFile)));

        system.IsLocked = true;
        store.Set("KEY", "second");
        system.IsLocked = false;
        Assert.Equal("second", new CredentialStore { SystemVault = system }.Get("KEY"));
    }

    private sealed class Keyring : ISecretVault
    {
        private byte[]? stored;

        public bool IsLocked { get; set; }

        public bool IsInUse => stored is not null;

        public byte[] Read() => stored!;

        public void Write(byte[] secrets) => stored = IsLocked ? throw new IOException("Locked.") : secrets;
    }
}
