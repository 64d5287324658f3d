namespace Tessary.Client.Game.Shop.Payment;

/// <summary>
/// A store's plug-in. It is called by name with texts, and answers by calling a method of <see cref="NativeProviderCallbackReceiver"/>
/// by name, on the node whose path it was given with "initialize".
/// </summary>
public interface INativeBridge
{
    void Call(string method, params object[] arguments);

    T Call<T>(string method);
}
