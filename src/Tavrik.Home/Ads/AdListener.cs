namespace Halvex.Extensions.Engine;

/// <summary>Receives the events of an advertisement from its network.</summary>
public interface IAdListener
{
    string Id { get; }
    Dictionary<string, object?>? Properties { get; }

    void OnVideoComplete();
    void OnVideoNotLoaded();
    void OnVideoError();
}

/// <summary>Passes the result of an advertisement to a callback.</summary>
public sealed class AdListener(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack) : IAdListener
{
    public string Id { get; set; } = adId;
    public Dictionary<string, object?>? Properties { get; set; } = properties;

    public void OnVideoComplete() => callBack?.Invoke(AdState.AdComplete);
    public void OnVideoNotLoaded() => callBack?.Invoke(AdState.AdNotLoaded);
    public void OnVideoError() => callBack?.Invoke(AdState.AddError);
}
