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
    public void Only_what_can_be_given_again_relies_on_the_systems_vault()
    {
        var system = new Keyring();
        var first = new CredentialStore { SystemVault = system };
        first.Set("SESSION", "token");
        Assert.False(system.IsInUse);
        first.Set("PASSWORD", "chosen", isReplaceable: true);
        Assert.Equal("chosen", new CredentialStore { SystemVault = system }.Get("PASSWORD"));
        Assert.Equal("", new CredentialStore().Get("PASSWORD"));

        system.IsLocked = true;
        var locked = new CredentialStore { SystemVault = system };
        Assert.Equal(("token", false), (locked.Get("SESSION"), locked.WereLost));
        Assert.Equal(("", true), (locked.Get("PASSWORD"), locked.WereLost));
        locked.Set("PASSWORD", "newer", isReplaceable: true);

        system.IsLocked = false;
        var unlocked = new CredentialStore { SystemVault = system };
        Assert.Equal("newer", unlocked.Get("PASSWORD"));
        unlocked.Set("PASSWORD", "newest", isReplaceable: true);
        Assert.Equal("", new CredentialStore().Get("PASSWORD"));
    }

    [Fact]
    public void A_systems_vault_that_cannot_be_read_keeps_what_it_has()
    {
        var system = new Keyring();
        new CredentialStore { SystemVault = system }.Set("OTHER", "typed", isReplaceable: true);
        new CredentialStore { SystemVault = system }.Set("PASSWORD", "guest's");

        system.IsUnreadable = true;
        new CredentialStore { SystemVault = system }.Set("PASSWORD", "chosen", isReplaceable: true);

        system.IsUnreadable = false;
        var store = new CredentialStore { SystemVault = system };
        Assert.Equal(("typed", "chosen"), (store.Get("OTHER"), store.Get("PASSWORD")));
    }
}
