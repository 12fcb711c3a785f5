using System.Collections.Generic;
using System.Threading;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>
/// Loads the players' pictures, each once at a time and few at once, and shares them between the places that show them.
/// A picture is freed at the end of the frame in which nobody shows it any more.
/// </summary>
public sealed class AvatarManager : Singleton<AvatarManager>, IStateMachineContainer
{
    private const int MostLoads = 7;

    private readonly Lock _lock = new();
    private readonly Dictionary<int, LoadAvatarCommand> _running = [];
    private readonly Queue<AvatarLoadingResult> _queue = [];
    private readonly Dictionary<int, AvatarLoadingResult> _queued = [];
    private readonly Dictionary<int, ProfileAvatar> _loadedUsers = [];

    private readonly Dictionary<string, SharedPicture> _pictures = [];
    private readonly List<string> _unused = [];

    public AvatarManager() => StateMachine = new StateMachine(this);

    public StateMachine StateMachine { get; }
    public SceneObject HostObject => Host;

    /// <summary>The profile exists on this tablet alone, so that nobody has a picture of it.</summary>
    public static bool IsLocalProfile(int playerId) => playerId < 0;

    /// <summary>Everybody who asks for a player while his picture is on its way gets the same result.</summary>
    public IAvatarLoadingResult LoadAvatar(ProfileAvatar profile)
    {
        lock (_lock)
        {
            if (_running.TryGetValue(profile.UserGlobalId, out var running)) return running.Result!;
            if (_queued.TryGetValue(profile.UserGlobalId, out var queued)) return queued;

            var result = new AvatarLoadingResult(profile);
            if (_running.Count < MostLoads)
            {
                Start(result);
                return result;
            }

            _queue.Enqueue(result);
            return _queued[profile.UserGlobalId] = result;
        }
    }

    /// <summary>The player has a new picture: the next load asks the file host again.</summary>
    public void RemoveAvatar(int userGlobalId)
    {
        lock (_lock) _loadedUsers.Remove(userGlobalId);
    }

    /// <summary>A place shows <paramref name="sprite"/> from now on and <paramref name="oldSprite"/> no longer.</summary>
    public void UpdateImageSprite(Sprite? sprite, Sprite? oldSprite)
    {
        if (oldSprite is not null && _pictures.TryGetValue(oldSprite.Name, out var old) && --old.Uses <= 0) _unused.Add(oldSprite.Name);
        if (sprite is null) return;
        if (!_pictures.TryGetValue(sprite.Name, out var picture)) _pictures[sprite.Name] = picture = new SharedPicture();
        picture.Uses++;
        picture.Take(sprite);
    }

    /// <summary>The picture of an address, if somebody shows it.</summary>
    public bool TryUseSprite(string? spriteName, out Sprite? sprite)
    {
        sprite = string.IsNullOrEmpty(spriteName) ? null : _pictures.GetValueOrDefault(spriteName)?.Newest;
        return sprite is not null;
    }

    public void Next(StateCommand previousState) { }

    protected override void HandleLateFrame()
    {
        if (_unused.Count == 0) return;
        foreach (var name in _unused)
        {
            // another place may have taken it up since
            if (!_pictures.TryGetValue(name, out var picture) || picture.Uses > 0) continue;
            picture.Free();
            _pictures.Remove(name);
        }
        _unused.Clear();
    }

    private void Start(AvatarLoadingResult result)
    {
        var profile = result.Profile;
        var isLoaded = _loadedUsers.TryGetValue(profile.UserGlobalId, out var loaded) && profile.IsShownBy(loaded);
        var command = StateMachine.Execute<LoadAvatarCommand>(isLoaded);
        command.Result = result;
        _running[profile.UserGlobalId] = command;
        command.AsyncToken.AddResponder(new Responder<StateCommand>(_ => OnLoaded(profile, true), _ => OnLoaded(profile, false)));
    }

    private void OnLoaded(ProfileAvatar profile, bool success)
    {
        lock (_lock)
        {
            _running.Remove(profile.UserGlobalId);
            if (success && !string.IsNullOrEmpty(profile.UserAvatarUrl)) _loadedUsers[profile.UserGlobalId] = profile;
            while (_running.Count < MostLoads && _queue.TryDequeue(out var next))
            {
                _queued.Remove(next.Profile.UserGlobalId);
                // rows that were scrolled past no longer wait
                if (next.AsyncToken.HasResponder()) Start(next);
            }
        }
    }

    /// <summary>One address, which several loads may have made pictures of.</summary>
    private sealed class SharedPicture
    {
        private readonly List<Sprite> _all = [];

        public int Uses { get; set; }
        public Sprite Newest => _all[^1];

        public void Take(Sprite sprite)
        {
            _all.Remove(sprite);
            _all.Add(sprite);
        }

        public void Free()
        {
            foreach (var sprite in _all) sprite.Texture?.Dispose();
        }
    }
}
