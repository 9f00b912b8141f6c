using Storylamp.Engine.Records;

namespace Storylamp.Game.Core;

/// <summary>
/// A proxy that owns one record and the file it lives in. The constructor of a concrete proxy calls
/// <see cref="LoadOrReset"/>; after each change of <see cref="proxyData"/> its owner calls <see cref="Save"/>.
/// </summary>
public abstract class StorageFileProxy<T>(string proxyName, IFacade facade) : Proxy(proxyName, facade), IStorageFileProxy
    where T : class
{
    public Type storageDataType => typeof(T);

    /// <inheritdoc/>
    public bool isBehind => facade.host.Files.IsBehind(_savePath);

    /// <summary>Whether the record was there, but nothing of it could be read.</summary>
    protected bool isLost => facade.host.Files.IsLost(_savePath);

    public T proxyData => (T)data!;

    /// <summary>Whether nothing was stored when the record was loaded.</summary>
    protected bool isNew { get; private set; }

    /// <summary>Whether the file holds Base64; plain JSON is read all the same.</summary>
    protected virtual bool _encoded => true;

    protected abstract string _savePath { get; }

    public void LoadOrReset()
    {
        isNew = !TryLoad(out var record);
        if (isNew)
            Reset();
        else
            data = record;
        Mend();
    }

    /// <summary>Puts the defaults in the place of the record, in memory only.</summary>
    public void Reset() => data = GetDefault();

    public virtual void Save()
    {
        facade.host.Files.SaveObjectToFile(_savePath, proxyData, _encoded, reload: LoadOrReset);
        facade.FindStoredTimesProxy()?.Remember(this);
        OnSaved(proxyData);
    }

    public void Mend()
    {
        new RecordCheck(_ => { }).Check(proxyData);
        Mend(proxyData);
    }

    public void FitTimes(ClockChange change)
    {
        FitTimes(proxyData, change);
        if (change.HasChanged)
            Save();
    }

    public virtual bool TryLoad(out T? result) => facade.host.Files.TryGetFromFile(_savePath, out result);

    /// <summary>Called after each save, to announce the change.</summary>
    protected virtual void OnSaved(T record)
    {
    }

    /// <summary>
    /// Puts right what cannot be, such as a negative balance, before anything is built on it. What an operator had set and cannot
    /// hold is gone by then.
    /// </summary>
    protected virtual void Mend(T record)
    {
    }

    /// <summary>
    /// Passes each instant that is compared with now through the change. A clock that was ahead would else keep from the player
    /// what comes with time, and one that was set back would bring it again.
    /// <see cref="ClockChange.LastTaken"/> is for the one instant that says when something was taken that comes again.
    /// </summary>
    protected virtual void FitTimes(T record, ClockChange change)
    {
    }

    protected abstract T GetDefault();

    protected string GetPath(params string[] parts) => Path.Combine([facade.host.PlayerFolder, .. parts]);
}
