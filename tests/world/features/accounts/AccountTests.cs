using System.Net;
using Tessary.World.Accounts;
using Tessary.World.Features;
using Tessary.World.Storage;

namespace Tessary.World.Tests.Features;

public sealed class AccountTests() : WorldTest(StartingWorld.Fresh)
{
    [Fact]
    public async Task A_guest_returns_by_token_or_password_until_the_logout_ends_the_token()
    {
        var client = await NewPlayerAsync();
        var again = new MobileMasterReLoginRequestVO { mid = client.Guest.mid };

        var byToken = Assert.IsType<MobileMasterLoginResponseVO>(await client.MasterAsync("re-login", again));
        await client.MasterAsync("logout", new MobileMasterLogoutRequestVO { mid = client.Guest.mid });

        Assert.Equal(
            (client.Guest.playerId, true, "en1"), (byToken.playerId, byToken.isGuest, Assert.Single(byToken.playerWorlds)));
        Assert.Equal(401, Assert.IsType<ClientExceptionVO>(await client.MasterAsync("re-login", again)).code);
        Assert.IsType<MobileMasterLoginResponseVO>(await LogInAsync(client, client.Guest.name, client.Password));
        Assert.IsType<ClientExceptionVO>(await LogInAsync(client, client.Guest.name, new string('0', 64)));
        Assert.IsType<ClientExceptionVO>(await LogInAsync(client, "' OR 1=1 --", client.Password));
    }

    [Fact]
    public async Task Only_the_owner_of_the_world_returns_without_a_login()
    {
        Assert.Null(World.ResumeOwner());
        var owner = await NewPlayerAsync();
        Assert.NotNull(World.ResumeOwner()?.Token);

        var friend = await NewPlayerAsync();
        Assert.Equal(("en", null), World.ResumeOwner());

        World.MarkAsOwner(owner.Guest.playerId);
        var again = new MobileMasterReLoginRequestVO { mid = World.ResumeOwner()?.Token };
        var login = Assert.IsType<MobileMasterLoginResponseVO>(await friend.MasterAsync("re-login", again));
        Assert.Equal(owner.Guest.playerId, login.playerId);
    }

    [Fact]
    public async Task A_registration_repeated_after_a_lost_reply_finds_its_account()
    {
        var client = NewClient();
        World.Faults.DropReply("register-guest");
        await Assert.ThrowsAsync<HttpRequestException>(() => client.RegisterAsync());

        await client.RegisterAsync();

        Assert.Equal(1, client.Guest.playerId);
    }

    [Fact]
    public async Task Tokens_and_passwords_hold_only_where_they_were_given()
    {
        var (client, abroad) = (await NewPlayerAsync(), NewClient("de"));
        Assert.IsType<ClientExceptionVO>(await LogInAsync(abroad, client.Guest.name, client.Password));
        Assert.IsType<ClientExceptionVO>(
            await abroad.MasterAsync("re-login", new MobileMasterReLoginRequestVO { mid = client.Guest.mid }));

        client.WorldUrl = $"{World.Address}/de1";
        Assert.IsType<ClientExceptionVO>(
            await client.GateAsync("login", new MobileGameLoginRequestVO { worldId = "de1", mid = client.Guest.mid }));
        Assert.IsType<ResponseExceptionServiceRedirect>(
            Assert.Single(await client.SendAsync(new RequestStartupServiceGetData())));
    }

    [Fact]
    public async Task A_second_world_asks_for_a_people_once()
    {
        var client = await NewPlayerAsync("humans");
        var token = new MobileMasterTokenLoginRequestVO { token = World.IssueLoginToken(client.Guest.playerId) };
        var login = (MobileMasterLoginResponseVO)await client.MasterAsync("token-login", token);
        await client.EnterAsync(login.worlds[1], login.mid);
        Task<AbstractVO> Choose(string race) =>
            client.GateAsync("select-race", new MobileGameRaceRequestVO { sid = client.Session.sid, race = race });

        Assert.False(client.Session.raceSelected);
        Assert.Equal("No city yet", RefusalIn(await client.SendAsync(new RequestStartupServiceGetData())).title);
        Assert.IsType<ClientExceptionVO>(await Choose("orcs"));
        await Choose("elves");

        Assert.Equal("elves", ((MobileGameRaceResponseVO)await Choose("humans")).race);
        Assert.Equal("elves", (await client.StartupAsync()).user_data.race);
    }

    [Theory]
    [InlineData("abc")]
    [InlineData(" Maren")]
    [InlineData("Ma  ren")]
    [InlineData("maren@home.example")]
    [InlineData("playername")]
    [InlineData("settler99")]
    [InlineData("ilker özgür")]
    public async Task A_name_can_be_refused_and_a_good_one_chosen_once(string name)
    {
        await (await NewPlayerAsync()).DoAsync(new RequestMobileServiceRenameGuest("İlker Özgür"));
        var client = await NewPlayerAsync();

        Assert.IsType<ResponseExceptionServiceException>(
            Assert.Single(await client.SendAsync(new RequestMobileServiceRenameGuest(name))));
        var rename = new RequestMobileServiceRenameGuest("Maren of Ödwald");
        Assert.True((await client.AskAsync(rename)).ResponseData);
        Assert.True((await client.AskAsync(rename)).ResponseData);
        RefusalIn(await client.SendAsync(new RequestMobileServiceRenameGuest("Another")));

        var startup = await client.StartupAsync();
        Assert.Equal(("Maren of Ödwald", false), (startup.user_data.user_name, startup.privacyVO.isNameChangeable));
    }

    [Fact]
    public void Names_that_differed_only_by_case_in_older_versions_belong_to_the_player_who_types_them_exactly()
    {
        using var database = new Database(folder: null);
        var accounts = new AccountStore(database, new Locals(seed: 0));
        foreach (var name in (string[])["Özgür", "özgür"])
        {
            var id = accounts.Create("en", identity: null, guestPasswordHash: null).Id;
            accounts.Rename(id, name);
            Assert.Equal(id, accounts.FindByNameOrEmail("en", name)?.Id);
        }

        Assert.Equal("Özgür", accounts.FindByNameOrEmail("en", "Özgür")?.Name);
        Assert.NotNull(accounts.FindByNameOrEmail("en", "ÖZGÜR"));
    }

    [Fact]
    public async Task A_guest_registers_by_email_and_changes_the_address_with_the_password()
    {
        await (await NewPlayerAsync()).DoAsync(new RequestMobileServiceConvertGuest("taken@home.example", "first secret"));
        var client = await NewPlayerAsync();
        async Task<int> Refused(string email, string password) =>
            RefusalIn(await client.SendAsync(new RequestMobileServiceConvertGuest(email, password))).code;
        async Task<bool> Change(string email, string password) =>
            (await client.AskAsync(new RequestSettingsServiceUpdateEmail(email, password))).ResponseData.successful;

        Assert.Equal(5003, await Refused("Taken@home.example", "my secret"));
        Assert.Equal(5003, await Refused("no address", "my secret"));
        Assert.Equal(5003, await Refused("me@home.example", "short"));
        await client.DoAsync(new RequestMobileServiceConvertGuest("me@home.example", "my secret"));

        Assert.IsType<ClientExceptionVO>(await LogInAsync(client, client.Guest.name, client.Password));
        Assert.False(await Change("new@home.example", "wrong secret"));
        Assert.False(await Change("taken@home.example", "my secret"));
        Assert.True(await Change("new@home.example", "my secret"));
        Assert.False(
            Assert.IsType<MobileMasterLoginResponseVO>(await LogInAsync(client, "new@home.example", "my secret")).isGuest);
    }

    [Fact]
    public void Nobody_ever_waits_for_the_password_of_another()
    {
        using var database = new Database(folder: null);

        Assert.Throws<InvalidOperationException>(() => database.Transact(() => Secrets.HashPassword("my secret")));
        Assert.True(Secrets.VerifyPassword("my secret", Secrets.HashPassword("my secret")));
    }

    [Fact]
    public void A_password_is_right_without_the_blank_that_its_pasted_line_break_became()
    {
        Assert.True(Secrets.VerifyPassword("my secret", Secrets.HashPassword("my secret ")));
        Assert.False(Secrets.VerifyPassword("my", Secrets.HashPassword("my secret")));
    }

    [Fact]
    public async Task A_password_that_is_over_changes_no_address()
    {
        var client = await NewPlayerAsync();

        var reply = await client.SendAsync(
            new RequestMobileServiceConvertGuest("me@home.example", "my secret"),
            new RequestSettingsServiceUpdateEmail("new@home.example", client.Password));

        Assert.False(reply.One<ResponseSettingsServiceUpdateEmail>().ResponseData.successful);
        Assert.IsType<MobileMasterLoginResponseVO>(await LogInAsync(client, "me@home.example", "my secret"));
    }

    [Fact]
    public async Task A_guest_whose_city_is_in_another_world_reads_nothing_about_a_password()
    {
        var (namesake, client) = (await NewPlayerAsync(), NewClient());

        var refusal = Assert.IsType<ClientExceptionVO>(await LogInAsync(client, namesake.Guest.name, client.Password));

        Assert.Contains("Start the game again", refusal.message);
    }

    [Fact]
    public async Task A_registration_that_comes_twice_in_a_batch_is_done_once()
    {
        var client = await NewPlayerAsync();
        var register = new RequestMobileServiceConvertGuest("me@home.example", "my secret");

        await client.DoAsync(register, register);

        Assert.IsType<MobileMasterLoginResponseVO>(await LogInAsync(client, "me@home.example", "my secret"));
    }

    [Fact]
    public async Task A_provider_account_is_found_by_its_token_and_never_by_its_id_alone()
    {
        var client = NewClient();
        async Task<bool> HasAccount(string token) => ((MobileMasterLoginResponseVO)await client.MasterAsync(
            "login-apple", new MobileMasterAppleLoginRequestVO { subId = "me", token = token })).hasAccount;

        Assert.False(await HasAccount("mine"));
        await client.MasterAsync(
            "register-apple", new AppleRegistrationRequestVO { subId = "me", token = "mine", race = "elves" });

        Assert.True(await HasAccount("mine"));
        Assert.False(await HasAccount("forged"));
    }

    [Fact]
    public async Task Maintenance_closes_the_servers_and_a_forced_update_shows_in_the_version()
    {
        var client = await NewPlayerAsync();
        World.Faults.ForceUpdate = true;
        Assert.True(((MobileVersionResponseVO)await client.MasterAsync("version", new MobileVersionRequestVO())).forceUpdate);

        World.Faults.Maintenance = true;

        Assert.Equal(
            HttpStatusCode.ServiceUnavailable, (await Assert.ThrowsAsync<HttpRequestException>(client.StockAsync)).StatusCode);
        Assert.NotEmpty(await client.Http.GetStringAsync($"{World.ContentAddress}/ios/manifest_checksum_v5-1"));
    }

    private static Task<AbstractVO> LogInAsync(WireClient client, string name, string password) =>
        client.MasterAsync("login", new MobileMasterLoginRequestVO { username = name, password = password });
}
