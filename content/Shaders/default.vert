#version 330

// Shared by all fragment shaders of this folder.
layout(location = 0) in vec2 place;
layout(location = 1) in vec2 texturePlace;
layout(location = 2) in vec4 vertexColor;
layout(location = 3) in vec4 vertexFlash;

// From the camera's units to the window: x' = view[0].x * x + view[0].y * y + view[0].z, likewise y'.
// The last numbers place the triangles of a ghost in depth: view[0].w is the sum of its first triangle and its end.
uniform vec4 view[2];

// The picture is flat, so interpolation needs no perspective correction.
noperspective out vec2 uv;
noperspective out vec4 color;
noperspective out vec4 flash;
noperspective out vec4 flashed;   // color with the flash mixed in

void main()
{
    uv = texturePlace;
    color = vertexColor;
    flash = vertexFlash;
    flashed = vec4(mix(color.rgb, flash.rgb, flash.a), color.a);
    float depth = 1.0 - 2.0 * (view[0].w - float(gl_VertexID / 3)) * view[1].w;
    gl_Position = vec4(dot(view[0].xyz, vec3(place, 1.0)), dot(view[1].xyz, vec3(place, 1.0)), view[0].w > 0.0 ? depth : 0.0, 1.0);
}
