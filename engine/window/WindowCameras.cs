/*
 * Lists the machine's cameras through SDL and opens one as a stream that hands out copied
 * pictures. Devices starts SDL's camera subsystem on demand; Open does not, so it relies on a
 * device that came from Devices. Streams share the owner's lock and closed flag: once the owner is
 * disposed, Open throws, Read gives null and a stream's Dispose leaves its camera alone.
 */
using System;
using System.Collections.Generic;
using System.Threading;
using SDL;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>The cameras connected to this machine.</summary>
internal sealed unsafe class WindowCameras : ICameras, IDisposable
{
    /// <summary>Cameras are opened and read on other threads, which may not know yet that the window is gone.</summary>
    private readonly Lock _gate = new();
    /// <summary>
    /// Read and written under _gate. It goes from false to true once and is not reset.
    /// </summary>
    private bool _closed;

    /// <summary>
    /// Asks first whether the subsystem runs, because SDL counts initialisations and repeated ones
    /// would add up.
    /// </summary>
    private static bool IsReady => SDL_WasInit(SDL_InitFlags.SDL_INIT_CAMERA) != 0 || SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_CAMERA);

    public IReadOnlyList<CameraDevice> Devices
    {
        get
        {
            var found = new List<CameraDevice>();
            if (!IsReady) return found;
            using var cameras = SDL_GetCameras();
            for (var i = 0; cameras is not null && i < cameras.Count; i++)
            {
                // Count is that of the whole list, so an unknown position means front only for the
                // first camera listed. After a back camera, an unknown one is not front.
                var position = SDL_GetCameraPosition(cameras[i]);
                // a webcam does not say where it looks; the first one looks at whoever sits in front of the screen
                var isFront = position == SDL_CameraPosition.SDL_CAMERA_POSITION_FRONT_FACING
                    || position == SDL_CameraPosition.SDL_CAMERA_POSITION_UNKNOWN && found.Count == 0;
                found.Add(new CameraDevice(SDL_GetCameraName(cameras[i]) ?? "Camera", isFront, (uint)cameras[i]));
            }
            return found;
        }
    }

    /// <summary>
    /// A wish of 1080 by 1920 becomes 1920 by 1080. Read takes the size from the frame it gets, not
    /// from this wish.
    /// </summary>
    public ICameraStream Open(CameraDevice device, int width, int height)
    {
        // cameras count their wider side as the width
        var wish = new SDL_CameraSpec
        {
            format = SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888,
            width = Math.Max(width, height),
            height = Math.Min(width, height),
            framerate_numerator = 30,
            framerate_denominator = 1,
        };
        // The check and the opening share one lock, so the owner can't be closed between them.
        lock (_gate)
        {
            var camera = _closed ? null : SDL_OpenCamera((SDL_CameraID)device.Id, &wish);
            return camera == null
                ? throw new CameraException(SDL_GetError() ?? "The camera could not be opened.")
                : new Stream(this, camera, device);
        }
    }

    public void Dispose()
    {
        // Waits for a Read under way, so that its frame stays valid until it is copied.
        lock (_gate) _closed = true;
    }

    private sealed class Stream(WindowCameras owner, SDL_Camera* camera, CameraDevice device) : ICameraStream
    {
        public CameraPicture? Read()
        {
            lock (owner._gate) return owner._closed ? null : ReadNow();
        }

        private CameraPicture? ReadNow()
        {
            // Only a refusal throws. While the user has not answered yet, no frame comes and Read
            // gives null.
            if (SDL_GetCameraPermissionState(camera) == SDL_CameraPermissionState.SDL_CAMERA_PERMISSION_STATE_DENIED)
                throw new CameraException("The system does not allow the use of the camera.");
            ulong time;
            var frame = SDL_AcquireCameraFrame(camera, &time);
            // No frame means either that none is ready or that the camera is gone; the list of
            // cameras tells which.
            if (frame == null) return IsPluggedIn() ? null : throw new CameraException("The camera was unplugged.");
            try
            {
                // Four bytes a pixel without padding between rows: 640 by 480 takes 1,228,800
                // bytes. The frame's own rows may be longer, which is why its pitch is passed
                // along. The copy outlives the frame, which goes back to SDL even when the
                // conversion fails.
                var pixels = new byte[frame->w * frame->h * 4];
                fixed (byte* target = pixels)
                {
                    if (!SDL_ConvertPixels(frame->w, frame->h, frame->format, frame->pixels, frame->pitch,
                        SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, (nint)target, frame->w * 4)) throw new CameraException(
                            SDL_GetError() ?? "The picture could not be read.");
                }
                return new CameraPicture(frame->w, frame->h, pixels);
            }
            finally { SDL_ReleaseCameraFrame(camera, frame); }
        }

        private bool IsPluggedIn()
        {
            using var cameras = SDL_GetCameras();
            for (var i = 0; cameras is not null && i < cameras.Count; i++)
                if ((uint)cameras[i] == device.Id) return true;
            return false;
        }

        public void Dispose()
        {
            // the end of the window closes its cameras
            lock (owner._gate)
                if (!owner._closed) SDL_CloseCamera(camera);
        }
    }
}
