/*
 * Checks how the world answers requests it cannot fulfil, mere reports, and settings it has to
 * keep. A refusal is read from the reply by its title, a report gets an empty reply, and settings
 * are looked up in a later start-up record.
 */
namespace Tessary.World.Tests;

public sealed class RequestTests() : WorldTest(StartingWorld.AfterTutorial)
{
    [Fact]
    public async Task What_the_world_cannot_do_is_refused_and_what_it_is_only_told_is_heard()
    {
        var client = await NewPlayerAsync();

        Assert.Equal(
            "Not possible here", RefusalIn(await client.SendAsync(new RequestWorldMapScoutServiceFindProvincesToScout())).title);
        Assert.Empty(await client.DoAsync(new RequestLogServiceTrackShopClose()));
    }

    [Fact]
    public async Task Answers_about_letters_and_consent_are_remembered()
    {
        var client = await NewPlayerAsync();

        await client.DoAsync(
            new RequestCmpServiceStoreConsentToken("all of it", "somebody"), new RequestPlayerProfileServiceSetEmailOptIn(false));

        // Reads the values back through a start-up, because the reply to the batch would not show
        // that they were kept.
        var privacy = (await client.StartupAsync()).privacyVO;
        Assert.Equal(
            ("all of it", "somebody", false), (privacy.cmpConsentToken, privacy.cmpData["cmp_id"], privacy.newsletterWindow));
    }
}
