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
    public async Task Only_what_can_be_given_again_relies_on_the_systems_vault()
    {
        var system = new Keyring();
        var first = new CredentialStore { SystemVault = system };
        first.Set("SESSION", "token");
        Assert.False(system.IsInUse);
        first.Set("PASSWORD", "chosen", isReplaceable: true);
        await first.Moving;
        Assert.Equal("chosen", new CredentialStore { SystemVault = system }.Get("PASSWORD"));
        Assert.Equal("", new CredentialStore().Get("PASSWORD"));

        system.IsLocked = true;
        var locked = new CredentialStore { SystemVault = system };
        Assert.Equal(("token", false), (locked.Get("SESSION"), locked.WereLost));
        Assert.Equal(("", true), (locked.Get("PASSWORD"), locked.WereLost));
        locked.Set("PASSWORD", "newer", isReplaceable: true);
        await locked.Moving;

        system.IsLocked = false;
        var unlocked = new CredentialStore { SystemVault = system };
        Assert.Equal("newer", unlocked.Get("PASSWORD"));
        unlocked.Set("PASSWORD", "newest", isReplaceable: true);
        await unlocked.Moving;
        Assert.Equal("", new CredentialStore().Get("PASSWORD"));
    }

    [Fact]
    public async Task A_systems_vault_that_cannot_be_read_keeps_what_it_has()
    {
        var system = new Keyring();
        await SetAsync("OTHER", "typed", isReplaceable: true);
        await SetAsync("PASSWORD", "guest's", isReplaceable: false);

        system.IsUnreadable = true;
        await SetAsync("PASSWORD", "chosen", isReplaceable: true);

        system.IsUnreadable = false;
        var store = new CredentialStore { SystemVault = system };
        Assert.Equal(("typed", "chosen"), (store.Get("OTHER"), store.Get("PASSWORD")));

        async Task SetAsync(string key, string secret, bool isReplaceable)
        {
            var earlier = new CredentialStore { SystemVault = system };
            earlier.Set(key, secret, isReplaceable);
            await earlier.Moving;
        }
    }

    [Fact]
    public async Task A_password_stays_in_the_data_folder_while_the_systems_vault_refuses_it()
    {
        var store = new CredentialStore { SystemVault = new Keyring { IsLocked = true } };
        for (var login = 0; login < 2; login++)
        {
            store.Set("PASSWORD", "chosen", isReplaceable: true);
            await store.Moving;
        }

        Assert.Equal("chosen", new CredentialStore().Get("PASSWORD"));
    }

    [Fact]
    public async Task Nobody_waits_for_a_vault_that_asks_for_its_password()
    {
        using var answered = new ManualResetEventSlim();
        var system = new Keyring { Answered = answered };
        var store = new CredentialStore { SystemVault = system };

        store.Set("PASSWORD", "chosen", isReplaceable: true);
        Assert.Equal(("chosen", false), (store.Get("PASSWORD"), system.IsInUse));

        answered.Set();
        await store.Moving;
        Assert.Equal("chosen", new CredentialStore { SystemVault = system }.Get("PASSWORD"));
        Assert.Equal("", new CredentialStore().Get("PASSWORD"));
    }
}
