/*
 * Tests the payment service with an Android provider and a mock provider registered side by side.
 * The test class plays both ends: as the native bridge it writes outgoing calls to one list, and
 * as the game's callbacks it writes results to another. Answer imitates the plug-in by invoking a
 * message on a store's scene node. Most tests therefore start a request, answer for the stores and
 * compare the lists, while the mock store's behaviour is steered through the shared simulations
 * object.
 */
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Tests.Game;

/// <summary>Two stores behind one service; what their plug-in is told and what the game hears.</summary>
public sealed class PaymentServiceTests : StageTest, INativeBridge, IPaymentGameCallbacks
{
    /// <summary>
    /// The first list holds what the plug-in was told, the second what the game heard. Both keep
    /// call order, and the assertions compare exact text.
    /// </summary>
    private readonly List<string> told = [], heard = [];
    private readonly MockProviderSimulations simulations = new();
    private readonly PaymentService service = new();

    /// <summary>
    /// Providers are registered before the service is initialized. The list of bridge calls is
    /// cleared last, so that calls made during setup do not count in the tests.
    /// </summary>
    public PaymentServiceTests()
    {
        service.RegisterProvider(new ProviderWrapperAndroid(this));
        service.RegisterProvider(new MockProviderWrapper(this, simulations));
        service.Initialize(this);
        told.Clear();
    }

    [Fact]
    public void One_store_that_fails_fails_them_all_once_the_last_has_answered()
    {
        // The mock store is set to fail while Android has yet to answer. The game must hear
        // nothing until then, and afterwards one failure, even though Android's own answer is a
        // success.
        simulations.Settings = MockSimulations.FailConnection;
        service.Connect(new());
        Assert.Empty(heard);

        Answer("OnConnectSuccess");

        Assert.Equal(["connect failed: Simulated: FailConnection"], heard);
    }

    [Fact]
    public void Products_know_which_store_sells_them()
    {
        // Only Android is asked for products, so the bridge gets a single call with both
        // identifiers as a JSON array.
        service.RequestProducts(
            new Dictionary<PaymentProviderTag, IReadOnlyList<string>> { [PaymentProviderTag.Android] = ["a", "b"] });
        Assert.Equal(["requestProducts [\"a\",\"b\"]"], told);

        // Product a carries provider tag 4 and b carries none, yet both end up as Android's, so a
        // missing tag is filled in from the store that answered.
        Answer("OnProductRequestSuccess", """[{"ProductIdentifier":"a","ProviderTag":4},{"ProductIdentifier":"b"}]""");
        // A second answer from the same store must neither add its product nor count as the other
        // store's answer.
        Answer("OnProductRequestSuccess", """[{"ProductIdentifier":"too late"}]""");
        Assert.Empty(heard);
        // The mock store was asked for no products but still has to answer before the game hears
        // the combined list.
        Answer(PaymentProviderTag.Mock, "OnProductRequestSuccess", "[]");

        Assert.Equal(["a of Android, b of Android"], heard);
    }

    [Fact]
    public void A_store_that_comes_and_goes_is_gone_after_the_first_while_and_back_after_the_second()
    {
        // With both spans at 10 seconds the store is up from 0 to 10, down from 10 to 20 and up
        // again after that. The samples fall at 0, 5.5, 11, 16.5 and 22 seconds, which gives true,
        // true, false, false, true and keeps clear of the switching moments.
        simulations.RandomDisconnectionsSettings = new(10, 10);
        List<bool> connected = [service.IsConnected()];
        for (var time = 0; time < 4; time++)
        {
            Host.RunFor(5.5f);
            connected.Add(service.IsConnected());
        }

        Assert.Equal([true, true, false, false, true], connected);
        simulations.RandomDisconnectionsSettings = null;
        Assert.True(service.IsConnected());
    }

    [Fact]
    public void The_shop_misses_a_lost_store_after_a_logout_too()
    {
        // Uses its own service and coroutine host, so that stopping every routine affects this
        // shop alone.
        var (store, routines) = (new PaymentService(), new Node("Routines").Add<CoroutineService>());
        store.RegisterProvider(new MockProviderWrapper(this, simulations));
        var shop = new ShopService(store, routines);
        IPaymentGameCallbacks answers = shop;
        shop.Initialize(StandIns.Of<IShopCallbacks>());
        answers.OnInitializationSuccess();
        Connect();

        shop.Disconnect();
        // Stopping all coroutines after the disconnect imitates what a logout does to running
        // routines. The second Connect must start the connection watch afresh, or the loss of the
        // store two lines on would go unnoticed.
        routines.StopAllCoroutines();
        Connect();
        simulations.ShouldBeConnected = false;
        Host.RunFor(2);

        Assert.Equal(ShopStates.Disconnected, shop.CurrentState);

        // Gives the store's answers by hand in the order the shop expects: connected first, then
        // pending purchases finished. Only after both is the state checked.
        void Connect()
        {
            shop.Connect(new());
            answers.OnConnectSuccess();
            answers.OnContinuePendingPurchaseFinished();
            Assert.Equal(ShopStates.Connected, shop.CurrentState);
        }
    }

    /// <summary>
    /// The first row is complete. The second lacks a signature, and the third shows that the type
    /// is compared with regard to case, as "Premium" is refused.
    /// </summary>
    [Theory]
    [InlineData("signed", "premium", true)]
    [InlineData("", "premium", false)]
    [InlineData("signed", "Premium", false)]
    public void Only_a_complete_purchase_reaches_its_store(string signature, string type, bool isComplete)
    {
        var purchase = new PaymentPurchase
        {
            Product = new() { ProductIdentifier = "a", ProviderTag = PaymentProviderTag.Android },
            Signature = signature,
            FeatureMainType = type,
        };

        service.Purchase(purchase);

        // A complete purchase makes exactly one bridge call and no callback yet. An incomplete one
        // makes no call and fails at once with the product error.
        Assert.Equal(isComplete, told.Count == 1);
        Assert.Equal(isComplete ? [] : ["a failed: PaymentProductInvalidError"], heard);
        // Writing to JSON and reading back must give an equal purchase, whether complete or not.
        Assert.Equal(purchase, PaymentJson.Read<PaymentPurchase>(purchase.ToJson()));
    }

    void INativeBridge.Call(string method, params object[] arguments) => told.Add($"{method} {string.Join(' ', arguments)}");

    /// <summary>
    /// Answers true to "isConnected" and false to any other question. The cast through object works
    /// only when T can hold a bool; another type throws.
    /// </summary>
    T INativeBridge.Call<T>(string method) => (T)(object)(method == "isConnected");

    void IPaymentGameCallbacks.OnInitializationSuccess() => heard.Add("initialized");

    void IPaymentGameCallbacks.OnInitializationFailed(PaymentError error) => heard.Add(error.Message);

    void IPaymentGameCallbacks.OnConnectSuccess() => heard.Add("connected");

    void IPaymentGameCallbacks.OnConnectFailed(PaymentError error) => heard.Add($"connect failed: {error.Message}");

    void IPaymentGameCallbacks.OnProductRequestSuccess(IReadOnlyList<PaymentProduct> products) =>
        heard.Add(string.Join(", ", products.Select(product => $"{product.ProductIdentifier} of {product.ProviderTag}")));

    void IPaymentGameCallbacks.OnProductRequestFailed(PaymentError error) => heard.Add(error.Message);

    void IPaymentGameCallbacks.OnPendingPurchaseRequestSuccess(IReadOnlyList<PaymentPurchase> purchases) =>
        heard.Add($"{purchases.Count} pending");

    void IPaymentGameCallbacks.OnPendingPurchaseRequestFailed(PaymentError error) => heard.Add(error.Message);

    void IPaymentGameCallbacks.OnContinuePendingPurchaseFinished() => heard.Add("resolved");

    void IPaymentGameCallbacks.OnPurchaseSubmittedToWallet(PaymentPurchase purchase) =>
        heard.Add($"{purchase.ProductIdentifier} paid");

    void IPaymentGameCallbacks.OnPurchaseCancelled(PaymentPurchase purchase) =>
        heard.Add($"{purchase.ProductIdentifier} cancelled");

    void IPaymentGameCallbacks.OnPurchaseFailed(PaymentPurchase purchase, PaymentError error) =>
        heard.Add($"{purchase.ProductIdentifier} failed: {error.ErrorCode}");

    void IPaymentGameCallbacks.OnPurchasePending(PaymentPurchase purchase) => heard.Add($"{purchase.ProductIdentifier} pending");

    void IPaymentGameCallbacks.OnConsumeSuccess(PaymentPurchase purchase) => heard.Add($"{purchase.ProductIdentifier} consumed");

    void IPaymentGameCallbacks.OnConsumeFailed(PaymentPurchase purchase, PaymentError error) =>
        heard.Add($"{purchase.ProductIdentifier} not consumed");

    /// <summary>
    /// Shorthand for the Android store, whose answers most tests need to give.
    /// </summary>
    private void Answer(string message, params object[] text) => Answer(PaymentProviderTag.Android, message, text);

    /// <summary>
    /// Builds the node path and method name from the store and message: Android with
    /// OnConnectSuccess becomes ZephCore/PaymentAndroid and Payment_Engine_OnConnectSuccess. The
    /// assertion stops a misspelt message from passing as silence.
    /// </summary>
    private void Answer(PaymentProviderTag store, string message, params object[] text) =>
        Assert.True(Calls.Invoke(Host.Stage.Scenes.FindByPath($"ZephCore/Payment{store}")!, $"Payment_Engine_{message}", text));
}
